namespace Korvane.Town.StageUpPass;

// All of these travel on the Town's broker.
public readonly record struct ClickSideMenuMessage(int PassGroupId);
public readonly record struct ClickPassMessage(int PassId, bool IsBackButtonOnly);
public readonly record struct ClickCautionMessage(string CautionMessage);
public readonly record struct ClickReceiveDailyBonusMessage(int PassId);
