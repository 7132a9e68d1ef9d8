/*
 * Checks how written sheets become tables: relative dates, the place named for each mistake, and
 * texts that follow the chosen language. GameData hands the sheets to TableSource, which throws
 * InvalidDataException on the first mistake these cases contain. Texts are read again after each
 * change of Locale, since rows and layouts must answer in the language of the moment without being
 * reloaded.
 */
using Korvane.Content;

namespace Korvane.Tests;

public class TableSourceTests : EngineTest
{
    /// <summary>
    /// Today is Sunday, March 30, 2025, and weeks begin on Monday, so week is March 24 and week+6d
    /// is today. Steps apply from left to right: month+1m-1d goes to April 1 and back to March 31.
    /// An impossible hour or an unknown word gives null.
    /// </summary>
    [Theory]
    [InlineData("week+6d", "2025-03-30 00:00")]
    [InlineData("week-3d 05:00", "2025-03-21 05:00")]
    [InlineData("week+1w 05:00", "2025-03-31 05:00")]
    [InlineData("season+14d 04:59:59", "2025-04-02 04:59:59")]
    [InlineData("round", "2025-03-10")]
    [InlineData("month+1m-1d 04:59:59", "2025-03-31 04:59:59")]
    [InlineData("year-1y", "2024-01-01")]
    [InlineData("week 25:00", null)]
    [InlineData("tomorrow", null)]
    public void DatesCountFromToday(string text, string? expected) =>
        Assert.Equal(
            expected is null ? null : ServerDateTime.ParseOrDefault(expected), RelativeDate.Resolve(text, new DateOnly(2025, 3, 30)));

    [Theory]
    [InlineData("Medal", "Id;Nome\n1;x", "Medal.csv:1: Medal has no column 'Nome'")]
    [InlineData("WorldGroupAssignment", "Nome\nx", "WorldGroupAssignment.csv:1: WorldGroupAssignment has no column 'Nome'")]
    [InlineData("Medal", "# medals\nOrder\n\nmany", "Medal.csv:4: Order 'many' is no whole number")]
    [InlineData("Medal", "Name;Order\n\"two\nlines\";1\nx;3000000000", "Medal.csv:4: Order '3000000000' is too large")]
    [InlineData("Medal", "CategoryType\ngold", "Medal.csv:2: CategoryType 'gold' is no member of MedalCategoryType")]
    [InlineData("Medal", "EndAt\nsoon", "Medal.csv:2: EndAt 'soon' is no date")]
    [InlineData("Medal", "Name.en;Name.ja\nGold;", "Medal.csv:2: Name is written in one language only")]
    [InlineData("Medal", "Id;Order\n1;2;3", "Medal.csv:2: 3 cells under 2 columns")]
    [InlineData("Medal", "Id\n5\n5", "Medal.csv:3: the Id 5 is used twice")]
    [InlineData("Medals", "Id\n1", "Medals.csv: there is no editable table Medals")]
    [InlineData("texts", "key;en;ja\nOk;a;b\nOk;c;d", "texts.csv:3: Localization has the key Ok twice.")]
    public void AMistakeIsNamedWithItsFileAndLine(string table, string rows, string mistake) =>
        Assert.Equal(mistake, Assert.Throws<InvalidDataException>(() => GameData.Pack((table, rows))).Message);

    [Fact]
    public void RowsAndLayoutsFollowTheLanguage()
    {
        // A quoted cell may hold the separator, and a doubled quote stands for one. The \\n
        // reaches the sheet as a backslash and an n, and must come out as a real line break.
        var tables = GameData.Use(
            ("Medal", "Name.en;Name.ja;Description\n\"Gold; \"\"fine\"\"\";金;one\\ntwo"),
            ("Movie", "Name;Description.en;Description.ja\nAs stored;Night;夜"),
            ("RegionLanguage", "ApplicationRegion;LanguageType\njapan;japanese\nworld_wide;english"),
            ("texts", "key;en;ja\nCount;{0} left;残り{0}\nBroken;{1};{1}"));
        Assert.Equal(["金", "one\ntwo", "As stored", "夜", "残り3"], Read());
        var version = Texts.Version;

        // The RegionLanguage row for this region switches the language to English. A column
        // without a language suffix, such as the movie's Name, reads the same in both.
        Locale.ChangeRegion(ApplicationRegion.world_wide);

        Assert.Equal(["Gold; \"fine\"", "one\ntwo", "As stored", "Night", "3 left"], Read());
        Assert.NotEqual(version, Texts.Version);
        Assert.Equal("{0} left", Texts.Lookup("Count"));
        // A pattern that asks for an argument it wasn't given and a key that doesn't exist both
        // give an empty text, not an exception.
        Assert.Equal("", LocalizationText.Format("Broken", 3) + LocalizationText.Get("Absent"));

        string[] Read() =>
            [tables.Medal[0].Name, tables.Medal[0].Description, tables.Movie[0].Name, tables.Movie[0].Description,
                LocalizationText.Format("Count", 3)];
    }

    /// <summary>
    /// The full stop after the placeholder is dropped if the name already ends in a sentence mark,
    /// even with a closing tag between them. In {0}.txt the dot is followed by a letter, so it
    /// isn't a full stop and both dots stay.
    /// </summary>
    [Theory]
    [InlineData("Well done, {0}.", "Mira & Co.", "Well done, Mira & Co.")]
    [InlineData("Well done, {0}.", "Mira", "Well done, Mira.")]
    [InlineData("You are {0}. Is that right?", "Who?", "You are Who? Is that right?")]
    [InlineData("<b>{0}</b>.", "Mira…", "<b>Mira…</b>")]
    [InlineData("おつかれさま、{0}。では、また。", "みら。", "おつかれさま、みら。では、また。")]
    [InlineData("It is kept in {0}.txt.", "Mira & Co.", "It is kept in Mira & Co..txt.")]
    public void ANameThatEndsLikeASentenceBringsNoSecondFullStop(string pattern, string name, string words)
    {
        // Layouts and stories fill placeholders by separate paths, so both must give the same
        // words. The story looks up {0} under the name "0".
        var story = new StoryEngine { Parameters = { ["0"] = name } };
        Assert.Equal((words, words), (LocalizationText.TryFormat(pattern, name), story.Fill(pattern)));
    }

    [Fact]
    public void EachEnvironmentRemembersItsOwnLocale()
    {
        Locale.Initialize("review");
        Locale.ChangeLanguage(LanguageType.english);

        // Switching to the default environment must not carry the English over, and going back
        // must find it again. Choosing a language alone doesn't mark the locale as set up.
        Locale.Initialize();
        Assert.Equal(LanguageType.japanese, Locale.Current.Language);
        Locale.Initialize("review");
        Assert.Equal((LanguageType.english, false), (Locale.Current.Language, Locale.IsSetup));
    }
}
