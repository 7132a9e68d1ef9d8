namespace Korvane.Town.Mission;

// All of these travel on the Town's broker.
public readonly record struct MissionRewardReceiveMessage(MissionCategory MissionCategory, int[] MissionIds);
public readonly record struct MissionDetailMessage(MissionCategory MissionCategory, int MissionId);
public readonly record struct MissionBonusRewardDetailMessage(int MissionRewardGroupId);
public readonly record struct MissionTransitionMessage(MissionTransitionType MissionTransitionType, int TransitionOptionId);

/// <summary>The list is to close, if it is one that closes for a jump, and then run this.</summary>
public readonly record struct MissionTransitionAfterMessage(Action OnClosed);
