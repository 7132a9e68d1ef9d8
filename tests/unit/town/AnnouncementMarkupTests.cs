/*
 * Checks how announcement markup becomes blocks, rich text and table cells. Describe turns the
 * blocks that AnalyzeManager returns into one line of text, so that a test case can state a whole
 * tree as a string. Rich text is compared directly, and table cells by the edges that TableLayout
 * gives them.
 */
using Korvane.Common.Information;

namespace Korvane.Tests;

public sealed class AnnouncementMarkupTests : EngineTest
{
    /// <summary>
    /// Markup may come as a quoted string: the quotes and escapes are undone, the escaped line
    /// break vanishes and br makes one. Stray closing tags are ignored, a new block ends an open
    /// one, capital tags stay text and a tag cut off at the end is dropped.
    /// </summary>
    [Theory]
    [InlineData("plain words", "'plain words'")]
    [InlineData("\"<p>a\\n\\\"b\\\"<br>c</p>\"", "'a\"b\"\nc'")]
    [InlineData("<p>a</p></p><hr><img src=\"http://x/y?a=b\">", "'a' rule image(http://x/y?a=b)")]
    [InlineData("<p>see <a href=\"TownShopTop\">this</a> now</p>", "'see ' link(this>TownShopTop) 'now'")]
    [InlineData("<h2 class=\"headline-s\">a</h2><h2 class=\"odd\">b<p>c", "Small'a' Big'b' 'c'")]
    [InlineData("<ul><li>a<ul><li>b</li></ul></li><li>c</li></ul>", "[[Rhombus'a' [[Dot'b']]] [Rhombus'c']]")]
    [InlineData("<div class=\"frame\">a<ul class=\"list-note\"><li>b</li></ul></div>c", "['a' [[Asterisk'b']]] 'c'")]
    [InlineData("<P>a</P>", "'<P>a</P>'")]
    [InlineData("a<div class=", "'a'")]
    public void BlocksAreReadInOnePass(string markup, string expected) => Assert.Equal(expected, Describe(AnalyzeManager.Analyze(markup)));

    /// <summary>
    /// Classes become nested tags, and a span without a known class leaves just its text. Unlike in
    /// Analyze, an unfinished tag at the end stays as it is.
    /// </summary>
    [Theory]
    [InlineData("a<span class=\"txt-l txt-bold\">b</span>c", "a<size=22><b>b</b></size>c")]
    [InlineData("<b class=\"txt-italic\">a<span>b</span>c</b></b>", "<b><i>abc</i></b>")]
    [InlineData("<span class=\"itemtype-hime\"></span><span class=\"odd\">a</span>", "<sprite name=\"itemtype-hime\">a")]
    [InlineData("1 < 2 <i>a</i> <b", "1 < 2 <i>a</i> <b")]
    public void SpansBecomeRichText(string text, string expected) => Assert.Equal(expected, AnalyzeUtility.ConvertRichText(text));

    [Fact]
    public void EndlessNestingDoesNotOverflowTheStack() =>
        Assert.Contains("'deep'", Describe(AnalyzeManager.Analyze(string.Concat(Enumerable.Repeat("<div>", 100_000)) + "deep")));

    // Each cell needs 100 by 40 of a table that is 600 wide; places are "left,top,right,bottom".
    [Theory]
    [InlineData("", "")]
    [InlineData("<tr><td rowspan=2></td><td></td></tr><tr><td></td></tr>", "0,0,300,80 300,0,600,40 300,40,600,80")]
    [InlineData(
        "<tr><td rowspan=2></td><td rowspan=2></td><td></td></tr><tr><td></td></tr>",
        "0,0,200,80 200,0,400,80 400,0,600,40 400,40,600,80")]
    [InlineData("<tr><td colspan=2147483647 rowspan=2147483647></td></tr>", "0,0,600,40")]
    [InlineData("<tr><td colspan=-1></td><td colspan=x></td></tr><td colspan=9></td>", "0,0,300,40 300,0,600,40 0,40,600,80")]
    public void CellsFindTheirPlaces(string rows, string expected)
    {
        // A cell moves right past columns held from the row above. Spans are cut to the table, so
        // the huge one stays 600 by 40; -1 and x count as 1, and a cell outside a row starts a new
        // one.
        var table = (AnalyzeTable)AnalyzeManager.Analyze($"<table>{rows}</table>")[0];
        var places = TableLayout.Arrange(table, 600, (_, _) => new Vector2(100, 40)).Select(cell => cell.Place);
        Assert.Equal(expected, string.Join(' ', places.Select(place => $"{place.Left},{place.Top},{place.Right},{place.Bottom}")));
    }

    /// <summary>
    /// Containers are written in brackets by recursion, and a block of no listed type counts as a
    /// rule.
    /// </summary>
    static string Describe(List<AnalyzeBase> blocks) => string.Join(' ', blocks.Select(block => block switch
    {
        AnalyzeText text => $"{(text.Marker == MarkerType.None ? "" : text.Marker)}'{text.Text}'",
        AnalyzeHideline headline => $"{headline.Type}'{headline.Text}'",
        AnalyzeImage image => $"image({image.Url})",
        AnalyzeLink link => $"link({link.Text}>{link.Href})",
        AnalyzeContainer container => $"[{Describe(container.Children)}]",
        _ => "rule",
    }));
}
