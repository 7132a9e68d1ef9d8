/*
 * Opens, covers, answers and closes views on the running game and compares the stack with a path
 * after each move. The path lists the names of the open views from the bottom up, such as
 * /TownHome/TemplateView. Expect waits for the path to come true, as views take time to come and
 * go.
 */
using Pellox.Town.Home;

namespace Korvane.Tour;

/// <summary>The roads of the view stack, on the real screens.</summary>
static class ViewStops
{
    const string Screen = "TemplateView";

    [Stop]
    public static void ViewsCoverAndAnswer(GameSession game)
    {
        game.GoToTown();
        game.Open("TownHomeMenuNote");
        game.Picture("pushed");

        var answers = 0;
        game.Views.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("download.title"),
            Message = LocalizationText.Get("download.advice"),
            BackButton = LocalizationText.Get("dialog_button_cancel"),
            PrimaryButton = LocalizationText.Get("dialog_button_ok"),
            PrimaryButtonAction = () => answers++,
        });
        // Waits for the animation to begin and runs a moment longer, so that the picture catches
        // the dialog half open.
        game.WaitFor(() => Scenes.FindAll<CommonDialogBase>().Exists(dialog => dialog.IsAnimating), "the question");
        Headless.Run(.08f);
        game.Picture("opening");
        game.Settle();
        game.Picture("covered");

        game.Click("@dialog_button_ok");
        Expect(game, "/TownHome/TownHomeMenuNote", answers == 1);
        game.Picture("answered");
        game.Back();
        Expect(game, "/TownHome");
        game.Picture("closed");
    }

    [Stop]
    public static void ViewsRestore(GameSession game)
    {
        game.GoToTown();
        var home = game.Layer<TownHomeLayer>();
        for (var depth = 0; depth < 3; depth++)
            game.Open(Screen);
        // Under three further views the home layer must be gone, so going back has to build it
        // anew rather than uncover it.
        Expect(game, $"/TownHome/{Screen}/{Screen}/{Screen}", !home.IsAlive());
        game.Picture("deep");

        for (var depth = 0; depth < 3; depth++)
            game.Back();
        Expect(game, "/TownHome", game.Layer<TownHomeLayer>().IsAlive());
        game.Picture("restored");

        game.Views.Go($"/TownHome/{Screen}/TownHomeMenuNote");
        game.Settle();
        game.Picture("linked");
        game.Back();
        Expect(game, $"/TownHome/{Screen}");
        game.Views.PopAll();
        game.WaitForTown();
        Expect(game, "/TownHome");
    }

    /// <summary>
    /// The caller works out holds once, before the wait begins. If it is false, the wait can only
    /// run out.
    /// </summary>
    static void Expect(GameSession game, string stack, bool holds = true) => game.WaitFor(
        () => holds && string.Concat(game.Views.Views.Select(view => $"/{view.Name}")) == stack, $"the stack {stack}");
}
