"""Builds the app's font files with the characters of its languages.

Each font has the name that the theme uses. The name inside a file equals the file's name, because iOS uses the first and Android the second.
"""

from pathlib import Path

from fontTools.subset import Options, Subsetter, load_font, save_font

HERE = Path(__file__).parent
PACKAGES = HERE.parent / "node_modules/@expo-google-fonts"
OUT = HERE.parents[1] / "src/assets/fonts"

# Maps each font file of the app to its file in the packages.
RENAMED = {
    "TVK-Heading-Bold.ttf": "gabarito/700Bold/Gabarito_700Bold.ttf",
    "TVK-Heading-Regular.ttf": "gabarito/400Regular/Gabarito_400Regular.ttf",
    "ORX-Heading-Medium.ttf": "playfair-display/500Medium/PlayfairDisplay_500Medium.ttf",
    "ORX-Heading-Regular.ttf": "playfair-display/400Regular/PlayfairDisplay_400Regular.ttf",
    "ORX-Body-Medium.otf": "figtree/500Medium/Figtree_500Medium.ttf",
    "ORX-Body-Regular.otf": "figtree/400Regular/Figtree_400Regular.ttf",
    "Handwriting.ttf": "caveat/500Medium/Caveat_500Medium.ttf",
}
# "Arial" is a trademark. These fonts keep their own name, and the app registers them as "Arial".
UNCHANGED_NAME = {
    "Arial.ttf": "arimo/400Regular/Arimo_400Regular.ttf",
    "Arial-Bold.ttf": "arimo/700Bold/Arimo_700Bold.ttf",
}
FILES = {**RENAMED, **UNCHANGED_NAME}

ICON_LICENCE = HERE.parent / "node_modules/@phosphor-icons/core/LICENSE"
LICENCE_START = "SIL OPEN FONT LICENSE Version 1.1"

# Latin characters with European accents, and the punctuation, currency signs and arrows of the
# texts.
CHARACTERS = [
    *range(0x20, 0x7F),
    *range(0xA0, 0x180),
    *(0x192, 0x218, 0x219, 0x21A, 0x21B, 0x2C6, 0x2DA, 0x2DC),
    *range(0x2010, 0x2016),
    *range(0x2018, 0x201F),
    *(0x2020, 0x2021, 0x2022, 0x2026, 0x202F, 0x2030, 0x2032, 0x2033, 0x2039, 0x203A, 0x2044),
    *(0x20AC, 0x2122, 0x2190, 0x2191, 0x2192, 0x2193, 0x2212, 0x2248, 0x2260, 0x2264, 0x2265),
]
FEATURES = ["kern", "liga", "ccmp", "locl", "mark", "mkmk", "lnum", "tnum"]


def subset(source, keep_names):
    options = Options()
    options.layout_features = FEATURES
    options.notdef_outline = True
    options.drop_tables += ["meta"]
    if keep_names:
        options.name_IDs = ["*"]
    font = load_font(str(PACKAGES / source), options)
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=CHARACTERS)
    subsetter.subset(font)
    return font, options


def rename(font, name):
    names = font["name"]
    for name_id in (16, 17, 21, 22, 25):
        names.removeNames(nameID=name_id)
    for name_id, text in ((1, name), (2, "Regular"), (3, name), (4, name), (6, name)):
        names.removeNames(nameID=name_id)
        names.setName(text, name_id, 3, 1, 0x409)
        names.setName(text, name_id, 1, 0, 0)
    # Marks each file as a regular font. With the bold flag, a phone would look for the regular
    # font of the same family.
    font["OS/2"].usWeightClass = 400
    font["OS/2"].fsSelection = (font["OS/2"].fsSelection & ~0x21) | 0x40
    font["head"].macStyle = 0


def level_figures(font):
    """Makes lining figures the default, because headings contain prices, times and accommodation numbers."""
    layout = font["GSUB"].table
    lookups = {
        index
        for record in layout.FeatureList.FeatureRecord
        if record.FeatureTag == "lnum"
        for index in record.Feature.LookupListIndex
    }
    lining = {}
    for index in lookups:
        for table in layout.LookupList.Lookup[index].SubTable:
            lining.update(getattr(getattr(table, "ExtSubTable", table), "mapping", {}))
    for table in font["cmap"].tables:
        for code in range(ord("0"), ord("9") + 1):
            glyph = table.cmap.get(code)
            table.cmap[code] = lining.get(glyph, glyph)


def write_licences():
    """Writes the copyright notices of all fonts, followed by the licence that they share."""
    lines = {}
    for file, source in FILES.items():
        package = source.split("/")[0]
        copyright, licence = licence_of(package)
        lines.setdefault(copyright, []).append(f"`{file}`")
    owners = "\n".join(f"- {', '.join(files)}: {owner}" for owner, files in lines.items())
    (OUT / "LICENCES.md").write_text(
        "# Licence of the fonts\n\n"
        "The files hold only the characters of the app's languages, most under a name of their own."
        f"\n\n{owners}\n\n```text\n{licence}\n```\n\n"
        "Most glyphs of `icomoon.ttf` are Phosphor Icons.\n\n"
        f"```text\n{ICON_LICENCE.read_text().strip()}\n```\n"
    )


def licence_of(package):
    text = (PACKAGES / package / "LICENSE_FONT").read_text()
    licence = text[text.index(LICENCE_START) :]
    return text.splitlines()[0].strip(), "\n".join(map(str.rstrip, licence.splitlines())).strip()


def main():
    OUT.mkdir(parents=True, exist_ok=True)
    for file, source in FILES.items():
        font, options = subset(source, keep_names=file in RENAMED)
        if file in RENAMED:
            rename(font, Path(file).stem)
            level_figures(font)
        save_font(font, str(OUT / file), options)
        print(f"{(OUT / file).stat().st_size:7} {file}")
    write_licences()


main()
