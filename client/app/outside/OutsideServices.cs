/*
 * Each property builds its desktop implementation at the first read and keeps it, so all callers
 * share one instance. A host that assigns its own before that read prevents the default from being
 * built. A reset of the main loop empties the properties, and the next read builds afresh.
 */
namespace Pellox.Outside;

/// <summary>What other companies do for the game. Each is its desktop stand-in, unless the host plugs in another before the boot.</summary>
public static class OutsideServices
{
    /// <summary>
    /// This runs before any member is first used, so the reset is in place before a service exists.
    /// A property added below must be added here too, or its instance outlives the reset.
    /// </summary>
    static OutsideServices() => MainLoop.Resetting += () =>
    {
        (Notifications, Push, Links, Videos, CrashReports, Attribution, Reviews) = (null!, null!, null!, null!, null!, null!, null!);
        (Store, CardPages, Wallets) = (null!, null!, null!);
        (Chat, Drive) = (null!, null!);
    };

    public static INotificationService Notifications { get => field ??= new DesktopNotifications(); set; }
    public static IPushService Push { get => field ??= new DesktopPush(); set; }
    public static ILinkService Links { get => field ??= new DesktopLinks(); set; }
    public static IVideoService Videos { get => field ??= new DesktopVideos(); set; }
    public static ICrashReportService CrashReports { get => field ??= new CrashReportFiles(); set; }
    public static IAttributionService Attribution { get => field ??= new AttributionFile(); set; }
    public static IReviewService Reviews { get => field ??= new DesktopReviews(); set; }
    public static IStoreService Store { get => field ??= new DesktopStore(); set; }
    public static ICardPageService CardPages { get => field ??= new DesktopCardPages(); set; }
    public static IWalletService Wallets { get => field ??= new DesktopWallets(); set; }
    public static IChatService Chat { get => field ??= new ChatFiles(); set; }
    public static IDriveService Drive { get => field ??= new DriveFolder(Development.CloudDriveHandler.TeamDriveName); set; }
}
