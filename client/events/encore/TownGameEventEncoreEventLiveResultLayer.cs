/*
 * Hosts the result presentation and decides what a click does while it runs. `WhenDone` guards the
 * close and detail buttons: as long as `liveResult` is not done, their click only skips ahead, and
 * the next one acts.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The first click on anything brings the presentation to its end.</summary>
public sealed class TownGameEventEncoreEventLiveResultLayer : ViewLayer<EncoreEventLiveResultProperties>
{
    public EncoreEventLiveResult liveResult = null!;
    public CommonPushButton screenButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton resultDetailButton = null!;

    protected override void InitializeOnce()
    {
        this.SuppressRankUp();
        screenButton.OnClickUp.AddListener(liveResult.SkipAnimation);
        // Hands its own properties back, so the screen below receives the model whose result was
        // just shown.
        closeButton.OnClickUp.AddListener(() => WhenDone(() => CloseView(Properties)));
        resultDetailButton.OnClickUp.AddListener(() => WhenDone(OpenDetail));
    }

    /// <summary>
    /// A restored view plays the presentation again, but without the point reward toast.
    /// </summary>
    protected override void OnLayerAppearOnce() => liveResult.Play(Properties.EncoreEvent, wasTold: IsRestoredView);

    protected override void OnLayerExit() => Broker.Default.Publish(new SuppressHotdealMessage(false));

    void WhenDone(Action action)
    {
        if (liveResult.IsDone)
            action();
        else
            liveResult.SkipAnimation();
    }

    void OpenDetail() => ViewDirector.Push("CommonLiveResultDetail", new CommonLiveResultDetailProperties
    {
        BattleResult = Properties.EncoreEvent.BattleResponse,
        RightPlayerName = Properties.EncoreEvent.MapModel?.ChallengeableQuest?.Quest.Name,
    });
}
