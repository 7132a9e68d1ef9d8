/*
 * Tests layouts and text by building small trees and measuring where objects and glyphs end up.
 * Build parses a layout and instantiates its root; tests then read Rect, whose canvas coordinates
 * start at the centre and grow upwards. Line breaking is tested on Paragraph directly, which is
 * shaped first and then broken. Where frames matter, as for OnSizeChanged, a test steps the engine
 * through Headless.
 */
namespace Korvane.Tests;

public class CanvasLayoutTests : EngineTest
{
    /// <summary>
    /// The numbers are left, top, width and height from the parent's top left corner. With right=10
    /// bottom=20 x=3 y=4, left is 400 - 10 - 100 + 3 = 293 and top is 200 - 20 - 50 + 4 = 134. In
    /// the row with grow, the hidden box and the one with right=0 take no room, so the probe starts
    /// at 90 + 10 = 100 and gets the other 300. In the first grid it is the fourth child and stands
    /// at 60 + 4 = 64 and 30 + 9 = 39.
    /// </summary>
    [Theory]
    [InlineData("Box", "", 0, 0, 400, 200)]
    [InlineData("Box", "100x50", 150, 75, 100, 50)]
    [InlineData("Box", "100x50 left=10 top=20", 10, 20, 100, 50)]
    [InlineData("Box", "100x50 right=10 bottom=20 x=3 y=4", 293, 134, 100, 50)]
    [InlineData("Box", "x50 left=10 right=30", 10, 75, 360, 50)]
    [InlineData("Box", "top=40", 0, 40, 400, 160)]
    [InlineData("Box", "100x50 anchorMin=1,1 anchorMax=1,1 pivot=1,1 anchoredPosition=-5,-6", 295, 6, 100, 50)]
    [InlineData("Across pad=10 gap=5 place=end align=middle\n  Box 20", "100x50", 290, 75, 100, 50)]
    [InlineData("Across gap=10\n  Box 90\n  Box 90 hidden\n  Box 90 right=0", "grow", 100, 0, 300, 200)]
    [InlineData("Across place=corners\n  Box 90", "100x50", 300, 0, 100, 50)]
    [InlineData("Across place=answers", "100x50", 150, 0, 100, 50)]
    [InlineData("Down gap=8\n  Box x30", "x50", 0, 38, 400, 50)]
    [InlineData("Grid columns=60,70 gap=4 gapDown=9\n  Box x30\n  Box x20\n  Box x20", "x50", 64, 39, 70, 50)]
    [InlineData("Grid cellSize=150,40 gap=10\n  Box\n  Box", "", 0, 50, 150, 40)]
    public void An_object_stands_where_its_words_say(string parent, string words, float left, float top, float width, float height)
    {
        var lines = parent.Split('\n');
        // The size belongs to the first line only; the lines after it are children that stand
        // before the probe.
        lines[0] += " 400x200";
        var probe = Build($"{string.Join('\n', lines)}\n  *probe: Box {words}").Find("probe")!;

        var (min, max) = probe.Rect.CanvasBounds;
        // The parent is centred, so its left edge is at -200 and its top at 100.
        Assert.Equal((left, top, width, height), (min.X + 200, 100 - max.Y, max.X - min.X, max.Y - min.Y));
    }

    [Fact]
    public void A_row_follows_its_text_also_while_hidden_and_tells_its_components_once_shown()
    {
        var row = Build("Box\n  Across x40 pad=10,0 hidden\n    Text size=20").Children[0];
        var (text, watcher) = (row.GetBelow<Text>()!, row.Add<SizeWatcher>());

        text.Value = "Lantern";
        // pad=10,0 adds 10 on either side, hence the 20. The row is still hidden here.
        Assert.Equal(text.PreferredWidth + 20, row.Rect.Size.X, .01f);

        row.SetActive(true);
        Headless.Step();
        // Counting starts after the row is shown. From here the new text must give one change, and
        // the move by Offset none.
        watcher.Changes = 0;
        text.Value = "Lantern Row";
        Headless.Step(3);
        row.Rect.Offset = new(5, 5);
        Headless.Step();
        Assert.Equal(1, watcher.Changes);
        Assert.Equal(text.PreferredWidth + 20, row.Rect.Size.X, .01f);
    }

    [Fact]
    public void Anchors_read_back_what_edges_said_and_points_convert_through_turned_parents()
    {
        var parent = Build("Box 400x200\n  Box 100x50 left=26 top=15");
        var rect = parent.Children[0].Rect;
        // y grows upwards, so top=15 reads back as -15 from the top left anchor.
        Assert.Equal((new(0, 1), new(0, 1), new(26, -15)), (rect.AnchorMin, rect.Pivot, rect.AnchoredPosition));

        rect.AnchoredPosition = new(40, -20);
        rect.SizeDelta = rect.SizeDelta with { Y = 70 };
        Assert.Equal((new Vector2(-160, 80), new Vector2(100, 70)), (rect.CanvasPosition, rect.Size));

        (parent.Rect.Rotation, parent.Rect.Scale) = (90, new(2));
        // Scaled by 2, (-160, 80) becomes (-320, 160); a quarter turn takes (x, y) to (-y, x),
        // which gives (-160, -320).
        Assert.True(Vector2.Distance(new(-160, -320), rect.CanvasPosition) < .01f);
        rect.CanvasPosition = new(12, 34);
        // The point lies (5, -5) from the rect's position; undoing the turn and the scale gives
        // (-2.5, -2.5).
        Assert.True(Vector2.Distance(new(-2.5f, -2.5f), rect.ToLocal(new(17, 29))) < .01f);
    }

    [Fact]
    public void A_change_of_language_lays_out_anew()
    {
        Texts.Use(_ => "A");
        var row = Build("Box\n  Across\n    Text @word").Children[0];
        var narrow = row.Rect.Size.X;
        Texts.Use(_ => "AAAA");
        // No frame passes between the change of language and this reading, so the new width may
        // not wait for one.
        Assert.True(row.Rect.Size.X > narrow * 3);
    }

    /// <summary>
    /// A | in the expected text stands for a line break. At size 20 a width of 81 holds four kana,
    /// yet the fourth case breaks before え, because 。 may not begin a line, and the fifth breaks
    /// before 「, which may not end one.
    /// </summary>
    [Theory]
    [InlineData("one two three", 80, "one two|three")]
    [InlineData("one two\u00A0three", 95, "one|two\u00A0three")]
    [InlineData("a\r\nb\n\nc", 500, "a|b||c")]
    [InlineData("あいうえ。かきく", 81, "あいう|え。|かきく")]
    [InlineData("あいう「えお」", 81, "あいう|「えお」")]
    [InlineData("あいランタンかきく", 101, "あい|ランタンか|きく")]
    [InlineData("<color=#FF000080>あい</color><b>うえ</b>おかきく", 81, "あいうえ|おかきく")]
    [InlineData("本当に衣装を買いますか？", 200, "本当に衣装を|買いますか？", true)]
    [InlineData("朝には、はり出されます。", 160, "朝には、|はり出されます。")]
    [InlineData("全部、荷札をつけてあります。", 180, "全部、荷札を|つけてあります。")]
    [InlineData("荷札を全部つけてある所だけ。", 160, "荷札を|全部つけてある|所だけ。")]
    [InlineData("Open the one you need.", 190, "Open the one|you need.")]
    [InlineData("公演を終わりますか？", 160, "公演を|終わりますか？", true)]
    [InlineData("うわさがとどきました。さん橋で、腕くらべをしたいそうです。", 270, "うわさがとどきました。|さん橋で、腕くらべを|したいそうです。")]
    [InlineData("お買い上げ特典のお問い合わせは、こちら。", 170, "お買い上げ特典の|お問い合わせは、|こちら。")]
    [InlineData("見える物が一つと、音のする物が一つ。", 330, "見える物が一つと、|音のする物が一つ。")]
    [InlineData("モルウェナ伯爵夫人", 130, "モルウェナ|伯爵夫人")]
    [InlineData("ドット船長［ふろおけ艦隊の司令官］", 250, "ドット船長|［ふろおけ艦隊の司令官］")]
    [InlineData("リサンダー［金かもめ座の花形］", 260, "リサンダー|［金かもめ座の花形］")]
    [InlineData("シルバー2（1,000〜1,499点）", 200, "シルバー2|（1,000〜1,499点）")]
    [InlineData("ゆびぬき提督が、マーリンスパイクから「金ぴか広場」を守りました。", 460, "ゆびぬき提督が、マーリンスパイクから|「金ぴか広場」を守りました。")]
    public void Lines_break_where_a_reader_expects(string source, float width, string expected, bool isCentred = false)
    {
        var paragraph = new Paragraph();
        paragraph.Shape(source.AsMemory(), new TextStyle(Face.Body, 20), hasTags: true, letterSpacing: 0);
        paragraph.Break(new LineRules(width, 0, 1.5f, isCentred, CutsShort: true));

        // A line is a range of glyphs, and each glyph points into Text, from which the tags are
        // already gone.
        var glyphs = paragraph.Glyphs.ToArray();
        var lines = paragraph.Lines.ToArray()
            .Select(line => string.Concat(glyphs[line.Start..line.End].Select(g => paragraph.Text[g.Index])));
        Assert.Equal(expected, string.Join('|', lines.Select(line => line.TrimEnd(' '))));
    }

    [Fact]
    public void A_live_text_looks_like_any_other_and_can_become_one_again()
    {
        var text = Build("Box + Canvas ui\n  Text size=30").GetBelow<Text>()!;
        text.Value = "あと 1:09";
        var plain = Renderer.ToPng();
        text.SetLive("10:10 left");
        // Without this check, the equal pictures below could also mean that SetLive changes
        // nothing on the screen.
        Assert.NotEqual(plain, Renderer.ToPng());
        text.SetLive("あと 1:09");
        Assert.Equal("あと 1:09", text.Value);
        Assert.Equal(plain, Renderer.ToPng());
        text.Value = "";
        Assert.Equal(0, text.CharacterCount);
    }

    /// <summary>
    /// A sprite tag counts as one character. size=1e9 and &lt;x&gt; are not accepted as tags, so
    /// all 10 + 3 + 2 characters stay.
    /// </summary>
    [Theory]
    [InlineData("<size=30>a</size><i>b</i>", true, 2)]
    [InlineData("<sprite\u00A0name=\"gem\">a", true, 2)]
    [InlineData("<size=1e9><x> <", true, 15)]
    [InlineData("<b>a</b>", false, 8)]
    public void Only_known_tags_are_taken_out(string source, bool markup, int length) =>
        Assert.Equal(length, new Text { Value = source, Markup = markup }.CharacterCount);

    [Fact]
    public void What_a_player_wrote_keeps_its_look_and_cannot_open_a_tag()
    {
        const string Name = "<size=90>Neri";
        var escaped = new Text { Value = RichText.Escape(Name) };
        Assert.Equal(new Text { Value = Name, Markup = false }.PreferredWidth, escaped.PreferredWidth, 1f);
    }

    [Fact]
    public void A_long_text_gives_way_in_a_row_and_carets_lie_between_its_letters()
    {
        var row = Build("Across 200x40\n  Text size=20\n  Box 50");
        var text = row.GetBelow<Text>()!;
        text.Value = "office 小包";
        Assert.False(text.IsCutShort);
        // The index equal to Length is included, since the caret after the last letter must
        // convert back too.
        for (var index = 0; index <= text.Value.Length; index++)
            Assert.Equal(index, text.IndexAt(text.CaretAt(index).Center));

        text.Value = "A name that is far too long for this row";
        Assert.True(text.IsCutShort);
        // The row is 200 wide and centred, so its right edge is at 100: the text was narrowed and
        // did not push the Box out.
        Assert.Equal(100, row.Children[1].Rect.CanvasBounds.Max.X, .01f);
    }

    static Node Build(string layout) => Layouts.Parse(layout).Instantiate();

    sealed class SizeWatcher : Component
    {
        public int Changes { get; set; }

        protected override void OnSizeChanged() => Changes++;
    }
}
