/*
 * Pictures timelines and gallery effects in the middle of their motion. Tap presses a control and
 * lets a chosen time pass, and later steps wait on the players' own clocks and states, so each
 * picture lands on a known moment. Both stops open their test view straight from the title,
 * without entering the town.
 */
using Pellox.Development;

namespace Korvane.Tour;

static class EffectStops
{
    [Stop]
    public static void TestTimeline(GameSession game)
    {
        game.GoToTitle();
        game.Open("TestTimeline");
        var layer = game.Layer<TestTimelineViewLayer>();
        Tap(game, "@devmedia.play", 1);
        game.Picture("entrance");
        Tap(game, "@devtimeline.skip", 2.5f);
        Tap(game, "@devtimeline.exit", 0);
        // Tap ran no time after the exit, so the moment is found by the timeline's own clock and
        // not by adding up delays.
        game.WaitFor(() => layer.showcase.Time > 4.9, "the end of the loop");
        game.Picture("bow");
        game.WaitFor(() => !layer.showcase.IsPlaying, "the end of the timeline");
        Tap(game, "@devtimeline.hold", 1);
        game.Settle();
        Tap(game, "@devtimeline.both", 1);
        game.Picture("effects");
        game.Back();
    }

    [Stop]
    public static void DevGalleryEffects(GameSession game)
    {
        game.GoToTitle();
        game.Open(DevGalleryLayer.ViewName);
        PeopleStops.Turn(game, "Gallery/Letters");
        Headless.Run(3);
        Broker.Default.Publish(new TouchScreen(new(-400, 200)));
        Broker.Default.Publish(new TouchScreen(new(400, -290)));
        // Just long enough for both touches published above to be visible together.
        Headless.Run(0.15f);
        game.Picture("letters");
        PeopleStops.Turn(game, "Gallery/Looks");
        Headless.Run(1);
        Tap(game, "@gallery.iris", 0.1f);
        Tap(game, "@gallery.wipe", 0.2f);
        game.Picture("looks");

        PeopleStops.Turn(game, "Gallery/Slide");
        var slide = Scenes.Find<CommonCharacterSlide>()!;
        game.WaitFor(() => slide.IsCompleted, "the opening show");
        game.Picture("slide");
        // Noted after the opening show. The next wait asks for another id and a running timeline,
        // since the id alone could change before the motion begins.
        var first = slide.SelectCharacterId;
        game.WaitFor(() => slide.SelectCharacterId != first && slide.timelinePlayer.IsPlaying, "the next performer");
        Headless.Run(0.3f);
        game.Picture("wipe");
    }

    // Without waiting for rest, which would miss the motion.
    static void Tap(GameSession game, string name, float seconds)
    {
        game.Press(game.Find(name));
        Headless.Run(seconds);
    }
}
