/*
 * Checks the text effects, layouts and input locks of the interface by building a small widget
 * tree from a line of layout text and looking at its state. Show makes the tree and returns the
 * widget, Headless or PointerScript moves time and input on, and the assertions read what came
 * out. Hear and AssertHeard record events in between. Time passes here through explicit Run and
 * Step calls, so the durations in them are part of what is tested.
 */
using Pellox.Common;
using SkiaSharp;

namespace Korvane.Tests;

public sealed class EffectWidgetTests : WidgetTest
{
    /// <summary>
    /// Left without its closing bracket so that a case can add options such as _g or _y0.5 before
    /// the "&gt;".
    /// </summary>
    const string RedToBlue = "<:color=#FF0000FF#0000FFFF";

    // For each letter: the colours of its upper left and lower right corners, as red, blue, white or a mix.
    [Theory]
    [InlineData(RedToBlue + ">AB<:/color>C", "rb rb ww")]
    [InlineData("<b>A</b> " + RedToBlue + "_h_g>BC<:/color>", "ww rm mb")]
    [InlineData(RedToBlue + ">A<:color=#0000FFFF#FF0000FF>B<:/color>C<:/color>", "rb br rb")]
    [InlineData(RedToBlue + "_y0.5>A<:/color><:/color>B" + RedToBlue + ">C", "mb ww ww")]
    [InlineData(RedToBlue + "_g>ABC and more than is drawn<:/color>", "rb rb rb")]
    public void GradientTagsColourTheLettersThatAreDrawn(string source, string expected)
    {
        var custom = Show<CustomText>("Test: Text color=white + CustomText");
        custom.text.Color = SKColors.White;
        custom.TextValue = source;
        // With y pointing up this runs lower left, upper left, upper right, lower right, which is
        // why quad[1] and quad[3] are the corners compared below.
        Vector2[] corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        // Twelve vertices make three quads, and the whole-number division i / 4 moves each one
        // unit to the right. A source with more letters than that must still be handled without
        // running past the list.
        var quads = Enumerable.Range(0, 12)
            .Select(i => new Vertex(corners[i % 4] + new Vector2(i / 4, 0), default, SKColors.White)).ToList();
        custom.Modify(quads);
        Assert.Equal(expected, string.Join(' ', quads.Chunk(4).Select(quad => Name(quad[1].Color) + Name(quad[3].Color))));
        Assert.DoesNotContain("<:", custom.text.Value);

        static string Name(SKColor color) =>
            color == SKColors.Red ? "r" : color == SKColors.Blue ? "b" : color == SKColors.White ? "w" : "m";
    }

    [Fact]
    public void AMarqueeRunsOnlyWhileItsTextIsTooWide()
    {
        var marquee = Show<MarqueeText>("Test: Marquee 100x message.align=center");
        var text = marquee.messageText;
        marquee.Set("A line that is far too long for it");
        Headless.Run(1.9f);
        // The line rests at first: at 1.9 s it has not moved, at 3 s it is about 40 units to the
        // left. While it is too wide it is aligned left, whatever the layout asks for.
        Assert.Equal((0, Align.Left), (text.Rect.Offset.X, text.Align));
        Headless.Run(1.1f);
        Assert.Equal(-40, text.Rect.Offset.X, 2f);
        marquee.Set("Short");
        Headless.Run(3);
        Assert.Equal((0, Align.Center), (text.Rect.Offset.X, text.Align));
    }

    [Theory]
    [InlineData(100, 100, 90)]
    [InlineData(90, 90, 40)]
    [InlineData(400, 90, 140)]
    public void RowsBreakWhereTheNextChildDoesNotFit(int second, int third, int height)
    {
        // A row holds 300 units with gaps counted: 100+10+90+10+90 is exactly 300 and stays on one
        // row, while three boxes of 100 need 320 and give 40+10+40=90. The box of 400 gets a row
        // to itself, so three rows make 140. The hidden box takes no room.
        var rows = Show($"Test: Wrapping 300x gap=10\n  Box 100x40\n  Box 500x40 hidden\n  Box {second}x40\n  Box {third}x40");
        Assert.Equal(height, rows.Rect.Size.Y);
    }

    [Fact]
    public void AShapeTakesClicksOnlyInsideItsOutline()
    {
        var button = Show<CommonPushButton>("Test: PhysicsShapeRaycastFilter 200 shape=0,0;1,0;0,1 + CommonPushButton");
        Hear(button.OnClickUp, "click");
        PointerScript.Click(At(button) + new Vector2(50, -50));
        AssertHeard("");
        PointerScript.Click(At(button) + new Vector2(-50, 50));
        AssertHeard("click");
    }

    [Fact]
    public void RunningEffectsAllocateNothing()
    {
        // The last clip jumps back to marker a at .3, so the timeline keeps going round while the
        // steps are measured. Building the tree stays outside the measured call.
        Show("""
            Test: Box + CanvasGroup + Timeline playOnActivation
              - CanvasGroupFaderClip seconds=.3 target=self alpha=.5 blendIn=.2
              - TrackedDollyControlClip seconds=.3 target=VirtualCamera
              - TimeMachineClip markerLabel=a
              - TimeMachineClip at=.3 action=jumpToMarker markerToJumpTo=a
              VirtualCamera path=0,0;9,9
              Marquee @dialog_button_cancel 20x interval=0
              Box + TextureBlendMask + RendererOrder
                graphics: Image solid
                maskImage: Image Built-in/Icons/star 90 hidden
            """);
        Assert.Equal(0, Allocation.Of(() => Headless.Step(40)));
    }

    [Fact]
    public void ALockedButtonWaitsForItsTimeAndItsCondition()
    {
        var (button, isAnswered) = (Show<CommonPushButton>("Test: Button"), false);
        // Both conditions must hold: after 2 s the single second is long over, yet the button
        // stays locked until the captured isAnswered turns true and one more step has run.
        var handle = ComponentLocator.Get<RepeatClickLocker>().Lock(button, 1).Until(() => isAnswered);
        Headless.Run(2);
        Assert.False(button.IsInteractable);
        isAnswered = true;
        Headless.Step();
        Assert.True(button.IsInteractable && !handle.IsLockClick);
    }
}
