/*
 * Keeps one dialog open while its body changes: main shows the offer, and when it calls
 * OnBonusActivated, ShowResult hides it and shows the result in its place. The callback is set
 * before main.Setup, so no activation can come unheard. A coin confirmation answers through
 * OnLayerResumeFrom, which hands it on to main.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The offer of a Fair Wind, and in its place what was bought.</summary>
public sealed class TownGameEventPresentChanceLayer : ViewLayer<GameEventPresentChanceProperties>
{
    public CommonUniqueDialog dialog = null!;
    public GameEventPresentChanceMain main = null!;
    public Node result = null!;
    public Text resultText = null!;

    protected override void InitializeOnce()
    {
        main.OnBonusActivated = ShowResult;
        main.Setup(Properties.GameEvent);
        dialog.OnClosed.AddListener(() => this.CloseWithWallet());
        dialog.Open();
    }

    protected override void OnLayerAppear() => main.ShowWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopCommonCoinConfirmDialogProperties answer)
            main.ResumeFromCommonCoinConfirmDialog(answer.IsOk);
    }

    void ShowResult(GameEventPresentChance chance)
    {
        main.Node.SetActive(false);
        result.SetActive(true);
        // The ?. passes null for both values when the chance has no active bonus.
        resultText.Format(chance.ActivePresentBonus?.DropUpRatePercentage, chance.ActivePresentBonus?.LimitCount);
        SeType.GameEventResultRankingEventNextReward.Play();
    }
}
