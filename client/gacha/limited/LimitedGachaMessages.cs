namespace Pellox.Town.LimitedGacha.Messages;

// These travel on the Town's broker.

public readonly record struct ClickGachaMessage(int PaymentUnitId, GachaSceneType CurrentGachaScene);

public readonly record struct ShowGachaResultMessage;

/// <param name="IsRefresh">The list is to be asked for again.</param>
public readonly record struct ShowGachaTopMessage(bool IsRefresh);

public readonly record struct ClickSideMenuMessage(int Id);

public readonly record struct UpdateSelectSideMenuMessage(int Id);
