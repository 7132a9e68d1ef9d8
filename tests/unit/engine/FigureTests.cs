/*
 * Tests animated figures: the ends they report, the movement of a bone, and what a moving scene
 * costs per frame. Time passes only through Headless, so the checks depend on how long the
 * animations last. The first test builds a bare figure without art, while the others open the
 * built layouts before they use figure 101.
 */
using Korvane.Tour;

namespace Korvane.Tests;

public sealed class FigureTests : ContentTest
{
    [Theory]
    [InlineData("wait", true, 2, "")]
    [InlineData("appeal", false, 1, "")]
    [InlineData("shocked", false, 1, "")]
    [InlineData("sad", false, 1, "sad")]
    public void AnAnimationReportsEachEndEvenWithoutArt(string animation, bool loop, int ends, string lastFace)
    {
        var figure = new Node("figure").Add<MovingFigure>();
        List<string> completed = [];
        figure.Completed += completed.Add;
        figure.Play(animation, loop);
        Headless.Run(13);
        Assert.Equal(Enumerable.Repeat(animation, ends), completed);
        // A blink may be under way when the time is up, so it is taken out before the faces are
        // compared.
        Assert.Equal(lastFace, figure.Face.Replace("blink", ""));
    }

    [Fact]
    public void AUnitsTemplateJumpsAndTellsOnlyOfTheAnimationLastStarted()
    {
        BuiltContent.OpenLayouts();
        var controller = Assets.Load<Template>("Figures/101/101_Skeleton")!.Instantiate<Korvane.UI.SkeletonAnimationController>();
        var (figure, ends) = (controller.skeletonAnimation!, 0);
        controller.OnCompleteEvent.AddListener(() => ends++);
        var standing = figure.BonePosition(MovingFigure.HeadBone)!.Value;

        controller.Play("smile", isLoop: false, trackIndex: 1);
        // smile was started first, on the other track, so its end must not be counted. The one end
        // expected is that of appeal, between 1.23 and 1.83 seconds.
        controller.Play("appeal", isLoop: false, trackIndex: 0);
        Headless.Run(.43f);
        Assert.True(figure.BonePosition(MovingFigure.HeadBone)!.Value.Y > standing.Y + 30);
        Headless.Run(.8f);
        Assert.Equal(0, ends);
        Headless.Run(.6f);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void ALivingPlaceWithAFigureAllocatesNothingAndRepaintsLittle()
    {
        BuiltContent.OpenLayouts();
        Layouts.Parse("Home: Box\n  Scene quay\n  MovingFigure Figures/101/101 700x700 left=0").Instantiate();
        // Adds up the damaged regions of 200 frames and returns the mean number of pixels
        // repainted per frame.
        long Frames()
        {
            long pixels = 0;
            for (var i = 0; i < 200; i++)
            {
                Headless.Step();
                Renderer.Render();
                foreach (var region in Renderer.Damage)
                    pixels += region.Width * region.Height;
            }
            return pixels / 200;
        }
        Assert.Equal(0, Allocation.Of(() => Frames()));
        // The lower limit of 1 shows that something moved at all; the upper one is two fifths of
        // the display.
        Assert.InRange(Frames(), 1, Display.PixelWidth * Display.PixelHeight * 2 / 5);
    }
}
