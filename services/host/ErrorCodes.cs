namespace Korvane.Services;

/// <summary>The codes that belong to no one feature. The client looks them up in its error table.</summary>
public static class ErrorCodes
{
    public const string MissingHeader = "header_analyzer.KorvaneWeb.Plugs.MissingClientHeaderError";
    public const string SessionExpired = "NORSA.AUTHENTICATION.SESSION_EXPIRED";
    public const string DeviceRevoked = "NORSA.AUTHENTICATION.DEVICE_REVOKED";
    public const string UnknownDevice = "DAS.USER.USER_DOES_NOT_EXIST";
    public const string Maintenance = "Korvane.Maintenance.MaintenanceError";
    public const string NoContentVersion = "Korvane.VersionSetting.NotFoundDlcVersionError";
    public const string OldContentVersion = "Korvane.DlcVersion.DlcVersionError";
    public const string NoPlayer = "Korvane.Player.PlayerNotExistsError";
    public const string Impossible = "Local.ImpossibleRequestError";
    public const string SavedGameLost = "Local.SavedGameLostError";

    // An honest player gets here by pressing what the screen shows. Each says what has changed, and leaves them where they are; a harbour
    // that is full is chosen at the title.
    public const string Outdated = "Local.OutdatedRequestError";
    public const string NotEnough = "Local.NotEnoughError";
    public const string PriceChanged = "Local.PriceChangedError";
    public const string UsedUp = "Local.UsedUpError";
    public const string NoRoom = "Local.NoRoomError";
    public const string Expired = "Local.ExpiredError";
    public const string PerformerGone = "Local.PerformerGoneError";
    public const string PropGone = "Local.PropGoneError";
    public const string DuetWaits = "Local.DuetWaitsError";
    public const string ShowNotKept = "Local.ShowNotKeptError";
    public const string OwnGuildFull = "Local.OwnGuildFullError";
    public const string HarbourFull = "Local.HarbourFullError";

    // The error table has no rows for these. The client takes them for a failure of the server, or an unknown error.
    public const string Malformed = "Local.MalformedRequestError";
    public const string NotFound = "Local.NotFoundError";
    public const string NoHandler = "Local.NoHandlerError";
    public const string Internal = "Local.InternalError";
}
