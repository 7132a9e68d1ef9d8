/*
 * Carries selections and clicks between the shop's components as bare ids, so a receiver has to
 * find the menu or article itself.
 */
namespace Korvane.Town.Shop;

// All on the Town's broker.
public readonly record struct UpdateSelectSideMenuMessage(int MenuId);

public readonly record struct ClickSideMenuMessage(int MenuId);

public readonly record struct ClickLineupMessage(int ArticleId);

public readonly record struct ClickLineupUpdateMessage(int MenuId);
