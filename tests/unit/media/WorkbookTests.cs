/*
 * Checks story workbooks without playing them: the builder's check must report mistakes with their
 * line, and the game tables may name only workbooks that exist. Faulty books are built from a
 * shared header and a few rows, and the message is compared in full.
 */
using Korvane.Content;

namespace Korvane.Tests;

public sealed class WorkbookTests : EngineTest
{
    const string Header = "Command;Arg1;Arg2;Arg3;en;ja\n";

    [Theory]
    [InlineData("Bg;street", "book:1: there is no label *Start")]
    [InlineData("*Start\n*Start", "book:3: *Start is written twice")]
    [InlineData("*Start\nbg;street", "book:3: no command is called bg")]
    [InlineData("*Start\nSelection;Nowhere;;;Go;行く", "book:3: there is no label *Nowhere")]
    [InlineData("*Start\n;nery;;;Hello;やあ", "book:3: no character is called nery")]
    [InlineData("*Start\n;neri;wink;;Hello;やあ", "book:3: no gesture is called wink")]
    [InlineData("*Start\nWait;soon\nBg", "book:3: soon is no number\nbook:4: Bg needs Arg1")]
    [InlineData("*Start\n;neri;;;Hello", "book:3: the text is missing in ja")]
    [InlineData("*Start\nSe;kazoo\nPlayMovie;Lost.usm", "book:3: there is no Effect kazoo\nbook:4: there is no Movie Lost.usm")]
    public void TheBuilderNamesEveryMistakeWithItsLine(string rows, string mistakes) =>
        Assert.Equal(mistakes, Assert.Throws<FormatException>(() => StoryStep.Check(new Sheet("book", Header + rows))).Message);

    [Fact]
    public void TheGameDataNamesOnlyWorkbooksThatExist()
    {
        var tables = GameData.UseReal();
        string[] named =
        [
            .. tables.TutorialAdv.Select(row => row.FileName), .. tables.EventAdv.Select(row => row.FileName),
            .. tables.AreaEventAdv.Select(row => row.AdvFileName),
        ];
        // An empty name is allowed, for rows without a workbook. Names are compared without
        // extension and with regard to case.
        Assert.Empty(named.Except(["", .. StoryStep.Books.Select(Path.GetFileNameWithoutExtension)]));
    }
}
