/*
 * Raises a flag when a message reports an event, so that a sequence can follow it. The classes
 * differ in which messages they pass to Set, which also asks the manager for a check when the flag
 * goes up. Where no message lowers the flag, it stays up until Cleanup.
 */
using Korvane.Town.Battle;
using Korvane.Town.Gacha;
using Korvane.Town.Gacha.Messages;

namespace Korvane.Tutorial.Sequences.Conditions;

// What has just happened.
public sealed class ShowResumeResult : MomentCondition
{
    protected override void Initialize()
    {
        On<ShowResumeResultMessage>(message => Set(!message.IsBulk));
        On<HideResumeResultMessage>(_ => Set(false));
    }
}

public sealed class LoseBoss : MomentCondition
{
    protected override void Initialize()
    {
        On<ShowBattleResult>(message => Set(message is { Mode: GameMode.boss, IsWin: false }));
        // Leaving "Battle" keeps the flag, and leaving another view lowers it. The flag is only
        // carried over here, so no check is asked for.
        On<ViewExit>(message => Set(IsMeetCondition() && message.View.Name != "Battle", triggers: false));
    }
}

public sealed class ShowGachaSceneType : MomentCondition
{
    public GachaSceneType gachaSceneType;

    protected override void Initialize() =>
        On<CurrentGachaSceneNotificationMessage>(message => Set(message.CurrentGachaScene == gachaSceneType));
}

public sealed class RaidBossRelieve : MomentCondition
{
    protected override void Initialize() => On<ShowRaidBossRelieveTutorialMessage>(_ => Set(true));
}

public sealed class RaidBossSingleMode : MomentCondition
{
    protected override void Initialize() => On<ShowRaidBossSingleModeTutorialMessage>(_ => Set(true));
}
