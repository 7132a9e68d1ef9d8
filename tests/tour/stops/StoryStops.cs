/*
 * Plays story scenes in a driven game session and pictures them at chosen points. Each stop
 * navigates by itself, then reads on until a given line, choice or view appears, since later
 * clicks depend on that state. The stops that open a story from the town call PictureTitle
 * straight after it, before any reading moves on.
 */
using Pellox.Scenario;

namespace Korvane.Tour;

static class StoryStops
{
    [Stop]
    public static void StoryScenePop(GameSession game)
    {
        game.GoToTown();
        game.OpenStory("MainStory001");
        PictureTitle(game);
        game.ReadUntil(() => game.Story.Choices.Open.Count > 0);
        Headless.Run(0.5f);
        game.Picture("placed-choices");
        game.Click(game.Story.Choices.Open[1].Row.Text);
        game.ReadTo("Other way", "そっちは海");
        game.Picture();
        game.Click("openButton");
        game.ReadTo("Take this blanket", "この毛布");
        game.Picture("two");
        game.Click("logButton");
        game.Picture("log");
        game.Back();
        game.ReadTo("They're queuing", "ならんでるんだ");
        game.Picture("strays");
        game.ReadUntil(() => game.TopViewName == "TownHome");
        game.OpenStory("Tutorial003");
        game.Click("openButton");
        game.Click("skipButton");
        game.Picture("skip");
    }

    [Stop]
    public static void StoryChoices(GameSession game)
    {
        game.GoToTown();
        game.OpenStory("Home002");
        PictureTitle(game);
        // Reading stops once this story has put another view on top of itself; Back then closes
        // that view so the story can go on to its choices.
        game.ReadUntil(() => game.TopViewName != "StoryScenePop");
        game.Settle();
        game.Picture("news");
        game.Back();
        game.ReadUntil(() => game.Story.Choices.Open.Count > 0);
        game.Click("openButton");
        game.Click("autoButton");
        game.Picture();
        // Index 4 means the fifth choice, so the story must have at least five open here.
        game.Click(game.Story.Choices.Open[4].Row.Text);
        game.ReadTo("Cheap ink", "安いインク");
        game.Click("logButton");
        game.Picture("log");
    }

    [Stop]
    public static void TestAdvView(GameSession game)
    {
        game.GoToTitle();
        game.Open("DevGallery");
        game.Click("@devmedia.title");
        game.Click("@devmedia.stories");
        game.Picture();
        game.Click("Home");
        game.Click("playButton");
        game.ReadUntil(() => game.Layer<ScenarioLayer>().movie.player.Progress > .4f);
        game.Picture("movie");
        game.ReadTo("Pretend I'm a bollard", "くいだと");
        game.Picture("scene");

        var story = game.Layer<ScenarioLayer>();
        story.Replay(story.View!.Properties.As<ScenarioProperties>().FileName!, Locale.Current.Language);
        // Neither count can be negative, so a sum above zero means that the stage or the backlog
        // kept something from the first run.
        if (story.engine.stage.Layers.Count + story.engine.Backlog.Count > 0)
            throw new InvalidOperationException("A replay begins on an empty stage.");
        game.ReadTo("Pretend I'm a bollard", "くいだと");
    }

    static void PictureTitle(GameSession game)
    {
        // The card must exist before the extra second is run, or the picture could come too early.
        game.WaitFor(() => Scenes.Find<Pellox.Scenario.Title>() is not null, "the title card");
        Headless.Run(1);
        game.Picture("title");
    }
}
