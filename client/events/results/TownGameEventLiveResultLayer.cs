/*
 * Shows the outcome of an event battle, or of a skipped one when there is no battle response.
 * ResultType is derived anew from that response at each read, and selects both the set-up of
 * resultObj and the sound. Set-up runs first and playback starts when the layer appears. From then
 * on resultObj.IsDone decides what the close and detail buttons do: before it, they only hurry the
 * animation.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

public enum GameEventLiveResultType { None, Win, Lose, GuildEvent, AreaEventWin, SkipResult, RaidBoss }

/// <summary>What a fight or a skip has brought. A click hurries it on, step by step; the red button closes it once all is shown.</summary>
public sealed class TownGameEventLiveResultLayer : ViewLayer<GameEventLiveResultProperties>
{
    public GameEventLiveResult resultObj = null!;
    public CommonPushButton screenButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton resultDetailButton = null!;

    static GameEventRankupSuppressor Suppressor => ComponentLocator.Get<GameEventRankupSuppressor>();

    /// <summary>A guild's quest in which the damage counts pays without a win.</summary>
    GameEventLiveResultType ResultType => Properties.BattleResponse switch
    {
        null => GameEventLiveResultType.SkipResult,
        { RaidType: RaidType.raid_boss } => GameEventLiveResultType.RaidBoss,
        IGameEventGuildEventBattleResponse { EventPoint: > 0 } => GameEventLiveResultType.GuildEvent,
        { BattleResult.IsWin: false } => GameEventLiveResultType.Lose,
        { RaidType: RaidType.area_event } => GameEventLiveResultType.AreaEventWin,
        _ => GameEventLiveResultType.Win,
    };

    protected override void InitializeOnce()
    {
        // Held from here until OnClickClose gets past its IsDone check, which is where the
        // matching Unsuppress stands.
        Suppressor.Suppress();
        this.PauseUnitEntrance();
        screenButton.OnClickUp.AddListener(resultObj.SkipAnimation);
        closeButton.OnClickUp.AddListener(OnClickClose);
        resultDetailButton.OnClickUp.AddListener(OnResultDetailButton);
        resultDetailButton.Node.SetActive(!Properties.IsSkipResult);
        // ResultType takes the first case that fits, so order matters: a lost raid boss fight is
        // still RaidBoss, and a lost guild quest is GuildEvent with 30 event points but Lose with
        // 0.
        resultObj.Setup(ResultType, Properties);
    }

    protected override void OnLayerAppearOnce()
    {
        // A restored view has had its sound already, and Play is told so as well.
        if (!IsRestoredView)
            ToSeType(ResultType).Play();
        resultObj.Play(wasTold: IsRestoredView);
    }

    static SeType ToSeType(GameEventLiveResultType type) => type switch
    {
        GameEventLiveResultType.Lose => SeType.GameEventFailedResult,
        GameEventLiveResultType.GuildEvent => SeType.GameEventGuildEventResult,
        GameEventLiveResultType.AreaEventWin => SeType.AreaEventLiveResultWin,
        GameEventLiveResultType.RaidBoss => SeType.GameEventRaidBossResult,
        _ => SeType.GameEventSuccessResult,
    };

    void OnClickClose()
    {
        if (!resultObj.IsDone)
        {
            resultObj.SkipAnimation();
            return;
        }
        Suppressor.Unsuppress();
        // If PopTo returns false, the layer closes itself instead, so a press at this point takes
        // one of the two ways out.
        if (!Properties.IsPopToEventTop || !ViewDirector.PopTo(GameEventTopProperties.ViewName, includes: false, Properties))
            CloseView(Properties);
    }

    void OnResultDetailButton()
    {
        if (!resultObj.IsDone)
        {
            resultObj.SkipAnimation();
            return;
        }
        ViewDirector.Push("CommonLiveResultDetail", new CommonLiveResultDetailProperties
        {
            BattleResult = Properties.BattleResponse,
            OverrideLeftPlayerName = Properties.OverridePlayerName,
            OverrideLeftPlayerProfile = Properties.OverridePlayerProfile,
            RightPlayerName = Properties.QuestName,
            OverrideThumbnailInfo = Properties.OverrideThumbnailInfo,
        });
    }
}
