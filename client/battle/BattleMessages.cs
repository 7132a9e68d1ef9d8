namespace Korvane.Town.Battle;

// On the broker that a screen shares with its playback.

public readonly record struct BattleActive(bool IsActive);

public readonly record struct SkipActionState;

// On the broker of the process. Two battles can run at once, so whoever listens does so only while it is showing.

public readonly record struct ActionEffectComplete(ActionEffectBase EffectBase);

public readonly record struct ClickAvatarThumbnail(Avatar Avatar);

public readonly record struct ClickStatusEffectButton;

/// <summary>A figure's bars or states have been redrawn, which is later than the log changed them.</summary>
public readonly record struct UpdateAvatarThumbnail(UpdateAvatarThumbnail.UpdateType Type, Avatar Avatar)
{
    public enum UpdateType { Hp, Sp, Status }
}

/// <summary>The unit with this uuid has reached the turning point of its lunge.</summary>
public readonly record struct StartAttackEffect(string Id);

/// <summary>The unit with this uuid has finished flinching or singing, and would be free to take a bow.</summary>
public readonly record struct AvatarUpdateAlive(string Id);

public readonly record struct PlayAnimationSkillBossSkeletonMessage;

public readonly record struct ActiveSortFilterDialog(bool IsActive);

public readonly record struct CloseAvatarDialog;

public readonly record struct OpenLog;

public readonly record struct CloseLog;

/// <summary>The log has finished closing.</summary>
public readonly record struct ClosedLog;

public readonly record struct ShowBattleResult(GameMode Mode, bool IsWin);

public readonly record struct ShowBattleResultDropThumbnails;

public readonly record struct ClickResultDetail;
