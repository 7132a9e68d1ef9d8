/*
 * Checks sliders, text fields and the safe area panel by sending them clicks, keys and composed
 * text, then reading their values, focus and events. AssertHeard compares what was recorded since
 * the last check, so a later empty one proves that nothing more was reported. Composed text, typed
 * text and values set by code reach a field by different ways, and the tests cover each of them.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class EntryTests : WidgetTest
{
    [Fact]
    public void SliderReportsOnlyLaterChangesAndGreysAtItsEnds()
    {
        var slider = Show<CommonSlider>("Slider 500x");
        slider.Initialize(1, 10, 3, () => Heard.Add("stale"));
        // The second call replaces range, value and callback, so "stale" must not be heard. The
        // first plus click goes from 29 to 30, the second changes nothing at the end of the range,
        // and a click on the middle of the bar gives 25.
        slider.Initialize(20, 30, 29, () => Heard.Add($"{slider.Value}"));
        PointerScript.Click(slider.plusButton.Node);
        PointerScript.Click(slider.plusButton.Node);
        PointerScript.Click(slider.slider.Node);
        AssertHeard("30 25");
        // With the upper bound below the lower one the value settles on the lower bound, 5, and
        // neither button can be used.
        slider.Initialize(5, 3, 4);
        Assert.Equal((5, false, false), (slider.Value, slider.minusButton.IsInteractable, slider.plusButton.IsInteractable));
    }

    [Fact]
    public void TabGoesOnToTheNextFieldAndLeavesTheLast()
    {
        Show<Flow>("Down\n  Field\n  Field");
        var fields = Scenes.FindAll<TextField>();
        fields[0].Focus();
        PointerScript.Press(Key.Tab);
        Assert.True(fields[1].IsFocused);
        // The last field has no follower, so Tab drops the focus instead of going round to the
        // first.
        PointerScript.Press(Key.Tab);
        Assert.Null(Input.Focus);
    }

    [Fact]
    public void ALongLineSlidesToKeepItsCaretInView()
    {
        var field = Show<TextField>("Field 200x");
        bool ShowsCaret() => field.Node.Rect.Contains(((IKeyboardHandler)field).CaretPosition);
        field.Focus();
        // Sixty letters are far wider than the 200 units of the field, so the label has to move
        // left for the caret at its end to be seen.
        Input.Type(new string('m', 60));
        Headless.Step();
        Assert.True(ShowsCaret() && field.Label.Rect.Offset.X < 0);
        PointerScript.Press(Key.Home);
        Assert.True(ShowsCaret() && field.Label.Rect.Offset.X == 0);
    }

    [Fact]
    public void APanelKeepsOutOfTheScreensInsetsWithoutShrinkingTwice()
    {
        var panel = Show<UISafeAreaInsets>("Box + UISafeAreaInsets adjustedHeightScale + SafeAreaExtensions\n  Box 100 left=0 top=0");
        var child = panel.Node.Children[0].Rect;
        Display.SafeShare = new(new(0, 100 / 2400f), new(1, 2250 / 2400f));
        Headless.Step();
        panel.UpdateSafeArea(isForce: true);

        // The anchors are shares of a screen 2400 high: the panel spans 70 to 2395, while its
        // child is scaled to 2255/2400. The last check makes sure that this scaling leaves the
        // child's upper edge on the panel's.
        Assert.Equal(70 / 2400f, panel.Node.Rect.AnchorMin.Y, .0001f);
        Assert.Equal(2395 / 2400f, panel.Node.Rect.AnchorMax.Y, .0001f);
        Assert.Equal(2255 / 2400f, child.Scale.X, .0001f);
        Assert.Equal(panel.Node.Rect.CanvasBounds.Max.Y, child.CanvasBounds.Max.Y, .01f);
    }

    [Fact]
    public void FieldDropsEmojiAndBreaksAndStoresWhatIsLeft()
    {
        var field = Show<CommonTextField>("Field");
        field.SaveSettingsKey = "name";
        PointerScript.Click(field.Node);
        Input.Type("ネ🎻ri");
        PointerScript.Press(Key.Enter);
        Assert.Equal("ネri", Settings.GetString("name"));
        // A value set by code passes the same filter as typing: both characters of the line break
        // go, and the words close up.
        field.InputField.Value = "two\r\nlines";
        Assert.Equal("twolines", field.InputText);
    }

    /// <summary>
    /// Full-width digits, letters and signs become their plain forms before the kind of field
    /// decides what may stay, so "２０１２年" gives 2012 and only the 年 is lost. A line limit also drops
    /// the break before the first line too many.
    /// </summary>
    [Theory]
    [InlineData("Field", "こむぎ", "こむぎ")]
    [InlineData("Field characterLimit=2", "こむぎ", "こむ")]
    [InlineData("Field kind=integer", "２０１２年", "2012")]
    [InlineData("Field kind=alphanumeric", "７２０ ４４１", "720441")]
    [InlineData("Field kind=password", "よこ Ｙｏｋｏ２０２５！", "Yoko2025!")]
    [InlineData("FieldOfLines lineLimit=2", "one\ntwo\nthree", "one\ntwo")]
    public void AnInputMethodsWordsCountAtOnceByTheFieldsRulesAndOutliveItsFocus(string layout, string composed, string taken)
    {
        var field = Show<TextField>(layout);
        field.ValueChanged.AddListener(() => Heard.Add(field.Value));
        PointerScript.Click(field.Node);
        // The words are still being composed here and have not been committed, yet the field must
        // report them after one step. Losing the focus afterwards keeps the value and does not
        // report it a second time.
        Input.Compose(composed);
        Headless.Step();
        AssertHeard(taken);
        PointerScript.Click(new Vector2(500, 300));
        Assert.Equal((taken, false), (field.Value, field.IsFocused));
        AssertHeard("");
    }

    [Fact]
    public void AnEntryGoesOnWhenThePlayerComesBackFromAnotherWindow()
    {
        var field = Show<TextField>("Field");
        Hear(field.EditEnded, "ended");
        PointerScript.Click(field.Node);
        Input.Type("Ne");
        Input.Compose("り");
        // Cancelling in the middle of a composition keeps its "り" and the focus, so the next
        // typing is added behind it and EditEnded stays silent.
        Input.Cancel();
        Input.Type("の灯");
        Headless.Step();
        Assert.Equal("Neりの灯", field.Value);
        AssertHeard("");
    }

    [Theory]
    [InlineData("", false, true)]
    [InlineData("Neri", false, false)]
    [InlineData("Neri", true, true)]
    public void EnterLeavesTheCaretInAFieldThatIsBlankOrWhoseTextMayBeRefused(string written, bool isSent, bool staysFocused)
    {
        var field = Show<CommonTextField>("Field").InputField;
        // Having a listener is enough to keep the focus, even one that does nothing, since the
        // field cannot tell whether the text will be accepted.
        if (isSent)
            field.Submitted.AddListener(() => { });
        PointerScript.Click(field.Node);
        Input.Type(written);
        PointerScript.Press(Key.Enter);
        Assert.Equal(staysFocused, field.IsFocused);
    }

    /// <summary>
    /// Five thousand million is beyond a 32-bit integer and must still be grouped. Twenty nines are
    /// beyond a 64-bit one as well, so the entry is shown just as it was written.
    /// </summary>
    [Theory]
    [InlineData("12000", "12,000 Coins")]
    [InlineData("5000000000", "5,000,000,000 Coins")]
    [InlineData("99999999999999999999", "99999999999999999999")]
    public void NumberFieldNeverShowsAnotherNumberThanItHolds(string entry, string shown)
    {
        var field = Show<CommonTextField>("Field kind=integer\n  formatText: Text @gallery.coins");
        Korvane.Locale.ChangeLanguage(MasterData.LanguageType.english);
        // Gives the formatted label a number first, so that an old "7 Coins" would be noticed if
        // the next entry could not be formatted. Single also demands that just one of the two
        // texts is visible.
        field.UpdateInputFieldText("7");
        field.UpdateInputFieldText(entry);
        Assert.Equal(shown, field.Node.GetAllBelow<Text>().Single(text => !text.Node.IsConcealed).Value);
    }
}
