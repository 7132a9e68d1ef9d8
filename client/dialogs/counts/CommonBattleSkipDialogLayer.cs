/*
 * Lets the player choose on a slider how many fights to skip, and leaves the number in the answer
 * properties. The window is wired up once, whereas the count of tries and the slider's range are
 * set again at each appearance. The press of the button reads the tries anew and closes the window
 * only if at least one fight can be skipped.
 */
using Korvane.Town.Produce;

namespace Korvane.Common;

/// <summary>Asks how many fights are to be skipped. Whoever opened it sends the request.</summary>
public sealed class CommonBattleSkipDialogLayer : ViewLayer<CommonBattleSkipDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text confirmText = null!;
    public Text commentText = null!;
    public Text remainingText = null!;
    public CommonPushButton addCountButton = null!;
    public AmountSlider amount = null!;

    readonly PopCommonBattleSkipDialogProperties answer = [];

    /// <summary>
    /// Looked up afresh at each use; an absent boss or event counts as 0.
    /// </summary>
    int Remaining => Properties.BattleSkipType == BattleSkipType.Boss
        ? EntityRepository.Get<ProduceEntity>().Boss?.RemainingChallengeCount ?? 0
        : EntityRepository.Get<GameEventEntity>().FindOrNull(Properties.RaidId, Properties.RaidType, Properties.RaidMode)
            ?.challenge_count.remaining_count ?? 0;

    protected override void InitializeOnce()
    {
        if (Properties.CountLabelLocalization is { } label)
            amount.titleText.SetLocalizationKey(label);
        commentText.SetOrHide(Properties.CommentLocalization is { } key ? LocalizationText.Format(key, Properties.LimitSkipCount) : null);
        confirmText.SetOrHide(Properties.ConfirmCommentLocalization is { } question ? LocalizationText.Get(question) : null);
        addCountButton.OnClickUp.AddListener(Properties.ClickedAddCount ?? (() => Broker.Default.Publish(new SelectAddBossChallenge())));
        dialog.SetTitle(Properties.TitleText);
        dialog.OnAnswer(ButtonType.Normal1, OnClickExecute);
        this.OpenUntilClosed(dialog, answer);
    }

    protected override void OnLayerAppear()
    {
        // With a limit of 10 and 3 tries left this is 3, and with none left it is 0, which sets
        // the button's colour to that of a disabled one.
        var most = Math.Min(Properties.LimitSkipCount, Remaining);
        remainingText.Set(Remaining);
        var skip = dialog.GetCommonDialogButton(ButtonType.Normal1)!;
        amount.Setup(most, most, count => skip.Set(LocalizationText.Format("skip.go", count)));
        skip.SetButtonInteractableColor(most > 0);
    }

    void OnClickExecute()
    {
        // Tries may have changed since the slider was set up: with 5 chosen and 3 left the answer
        // is 3. It must be set before the window closes.
        answer.SkipCount = Math.Clamp(Remaining, 0, amount.Value);
        if (answer.SkipCount > 0)
            dialog.Close();
        else
            this.ShowLocalizedToast("skip.none");
    }
}
