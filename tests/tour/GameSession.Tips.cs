using Korvane.Common;
using Korvane.Town.Gacha;
using Korvane.Tutorial;
using Korvane.Tutorial.Sequences;

namespace Korvane.Tour;

// Being taught.
public sealed partial class GameSession
{
    const int MostTips = 30;

    /// <summary>What the tutorial wants pressed now: Neri's words, the control that she points at, or the way out of her tips.</summary>
    public Node? NextTip => IsBusy ? null
        : Scenes.Find<TutorialMessageWindow>() is { IsOpen: true, button.IsReachable: true } window ? window.button.Node
        : Scenes.Find<TutorialGuideCanvas>()?.Target is { } target ? target
        : TopViewName == TutorialTextDialogProperties.ViewName ? Find("@tips.understood")
        : TopViewName == TipsPropertiesBase.ViewName ? TurnOrClose(Layer<TutorialTipsDialogLayer>())
        : TopViewName == "TutorialMoviePlaybackConfirmDialog" ? Find("@dialog_button_ok")
        : TopViewName == MovieUtility.DownloadViewName ? Pressables().Find(node => node.Name == "MainAnswer")
        : TopViewName is OpenUnitAvatar.ViewName or "TownGuildLoginBonus" ? Pressables().FirstOrDefault()
        : Scenes.Find<TownGachaResultLayer>() is { closeButton.IsReachable: true } result ? result.closeButton.Node
        : null;

    /// <summary>Starts again as a player who has yet to meet these sequences.</summary>
    public void Forget(params TutorialAfterSignupType[] types)
    {
        Services.Game.EditPlayer(ledger => ledger.Player.TutorialIds.ExceptWith(types.Select(type => (int)type)));
        Start();
        GoToTown();
    }

    /// <summary>Does as told until no sequence plays any more, and answers the number of clicks.</summary>
    /// <param name="pictures">What to call the picture that is taken before each.</param>
    public int FollowTips(string? pictures = null)
    {
        var manager = ComponentLocator.Get<TutorialSequenceManager>();
        for (var clicks = 0; clicks < MostTips; clicks++)
        {
            Headless.Run(1.5f);
            WaitFor(() => !manager.IsPlaying || NextTip is not null, "the next tip");
            if (NextTip is not { } next)
                return clicks;

            if (pictures is not null)
                Picture($"{pictures}-{clicks + 1}");
            Click(next);
        }

        throw Stuck("The tips do not end");
    }

    static Node TurnOrClose(TutorialTipsDialogLayer tips) =>
        tips.rightButton.Node.ActiveSelf ? tips.rightButton.Node : tips.dialog.GetCommonDialogButton(ButtonType.Back)!.Node;
}
