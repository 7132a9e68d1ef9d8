namespace Korvane.Town.LoginBonus;

// All of these travel on the Town's broker.
public readonly record struct NextLoginBonusMessage;
public readonly record struct ClickCompensateMessage(MonthlyLoginBonusType MonthlyLoginBonusType, int RewardId);
public readonly record struct ClickCountRewardThumbnailMessage(int ReceivedCount);
