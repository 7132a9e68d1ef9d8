/*
 * Carries what a battle skip dialog is opened with and the count it answers with. The texts, the
 * kind, the limit and the raid go through the keyed store of Properties, while ClickedAddCount and
 * SkipCount are plain members outside it. A receiver of the answer has to check SkipCount for 0
 * before skipping anything.
 */
namespace Korvane.Common;

public enum BattleSkipType { Boss = 0, GameEvent = 1 }

public sealed class CommonBattleSkipDialogProperties : Properties
{
    public string? TitleText { get => Get<string>("KeyTitleText"); set => Set("KeyTitleText", value); }

    public string? CountLabelLocalization
    {
        get => Get<string>("KeyCountLabelLocalization");
        set => Set("KeyCountLabelLocalization", value);
    }

    /// <summary>Is given the limit.</summary>
    public string? CommentLocalization { get => Get<string>("KeyCommentLocalization"); set => Set("KeyCommentLocalization", value); }

    public string? ConfirmCommentLocalization
    {
        get => Get<string>("KeyConfirmCommentLocalization");
        set => Set("KeyConfirmCommentLocalization", value);
    }

    public BattleSkipType BattleSkipType { get => Get<BattleSkipType>("KeyBattleSkipType"); set => Set("KeyBattleSkipType", value); }
    public int LimitSkipCount { get => Get<int>("KeyLimitSkipCount"); set => Set("KeyLimitSkipCount", value); }
    /// <summary>
    /// Belongs together with RaidType and RaidMode: the add-count dialogs look a raid up by all
    /// three, so set them as a group.
    /// </summary>
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public RaidMode RaidMode { get => Get<RaidMode>("KeyRaidMode"); set => Set("KeyRaidMode", value); }

    /// <summary>Without it, the plus asks the stage for more tries at the Finale.</summary>
    public Action? ClickedAddCount { get; set; }
}

public sealed class PopCommonBattleSkipDialogProperties : Properties
{
    /// <summary>0 unless the player has confirmed.</summary>
    public int SkipCount { get; set; }
}
