using Korvane.Tutorial;
using Pellox.Scenario;
using Pellox.Title;

namespace Korvane.Tour;

// A newcomer, who does as told.
public sealed partial class GameSession
{
    const int MostMoves = 120;

    public static TutorialStepType FirstDayStep => TutorialManager.Current.CurrentStep;

    bool IsInTown => Scenes.Active.Name == Names.Scenes.Town;

    /// <summary>What a newcomer would press next; none while there is only something to watch.</summary>
    Node? NextMove => IsBusy || Scenes.Find<CommonOverlayObjects>() is { IsFalled: true } ? null : NextTip ?? TopViewName switch
    {
        TutorialInputNameProperties.ViewName => Layer<TutorialInputNameDialogLayer>().enterButton.Node,
        "TownHomeMenuOption" or "CommonItemReceivedDialog" => Scenes.Find<CommonUniqueDialog>()?.buttons[0].Node,
        "TutorialOpenUnitAvatar" when Layer<TutorialOpenUnitAvatarViewLayer>() is var door && door.Node.HasState("prompting") =>
            door.nextButton.Node,
        TutorialViews.Story when Story.Choices.Open is [_, ..] => Scenes.FindAll<AdvSelectionButton>().Last().Node,
        TutorialViews.Story when Story.IsWaitingForTap => Layer<ScenarioLayer>().fullScreenTap.Node,
        TutorialDownloadProperties.ViewName or "TutorialDownloadConfirmDialog" or "CommonDownload" when Shows("@download.begin") =>
            Find("@download.begin"),
        _ => null,
    };

    /// <summary>Clicks the title as somebody who has seen the worlds and agreed to the terms, but has no player.</summary>
    public void BeginFirstDay(bool hasDownloads = true)
    {
        GoToTitle();
        Services.Game.Edit(game => game.AccountOf(Pellox.AppConfigurations.AppService.GetDeviceId()!).AgreeToLatest());
        Layer<TitleTopLayer>().Properties.IsViewedServerChange = true;
        if (hasDownloads)
            PlaceDownloads();
        Press(Find("tapScreen"));
    }

    /// <summary>Plays on until the condition holds, or else to the Town.</summary>
    /// <param name="beforeMove">Called whenever the game waits for the player.</param>
    public void PlayFirstDay(string name = "Wet Socks", Func<bool>? until = null, Action? beforeMove = null)
    {
        for (var moves = 0; moves < MostMoves; moves++)
        {
            WaitFor(() => IsOver() || NextMove is not null, $"something to do at {FirstDayStep}", seconds: 90);
            if (IsOver())
                return;

            Settle();
            beforeMove?.Invoke();
            if (!IsOver() && NextMove is { } next)
                Move(next, name);
        }

        throw Stuck($"The first day does not get past {FirstDayStep}");

        bool IsOver() => IsInTown || until?.Invoke() == true;
    }

    void Move(Node next, string name)
    {
        if (TopViewName == TutorialInputNameProperties.ViewName)
        {
            Layer<TutorialInputNameDialogLayer>().textField.Value = "";
            Click("textField");
            // Still unconfirmed when the button is pressed, as an input method leaves it.
            Input.Compose(name);
            Headless.Step();
        }

        Press(next);
        Headless.Run(0.2f);
    }
}
