/*
 * Declares small immutable values that are compared by their content. OpenMemberSelectMessage
 * alone is a class; TownGvgMemberSelectLayer stores it in its properties, where null means that
 * the screen is closed.
 */
namespace Pellox.Town.Live.Gvg;

// What the festival's widgets and screens tell each other on the Town's broker.
public readonly record struct ClickLandmarkMessage(MapLandmarkInformationModel Model);

public readonly record struct OpenLandmarkDetailMessage(MapLandmarkInformationModel Model);

public readonly record struct HideLandmarkDetailMessage;

public readonly record struct MoveMapScrollMessage(Vector2 MoveVector);

public readonly record struct UpdateSelectLandmarkMessage(int SiteId);

public readonly record struct CounterAttackStartMessage(int SiteId);

public readonly record struct FinishGvgMapInitializeStepMessage;

public sealed record OpenMemberSelectMessage(MapLandmarkInformationModel MapLandmarkInformationModel, bool IsFromBattleStatus);

/// <summary>
/// The id is 0 when the selection has closed for another reason than a change of owner.
/// </summary>
public readonly record struct ClosedMemberSelectMessage(int UpdateOwnerSiteId);

public readonly record struct ClearSelectMemberMessage;

public readonly record struct ClickVersusLogMessage(GvgBattleLogInfo LogInfo);

public readonly record struct UpdateAnnouncementMessage;

public readonly record struct GvgChatOpenMessage(bool IsOpen);
