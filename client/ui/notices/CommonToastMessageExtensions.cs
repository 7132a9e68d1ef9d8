namespace Pellox.Common;

/// <summary>A toast in one line. While one of an object's toasts is shown or waits, its further ones are dropped.</summary>
public static class CommonToastMessageExtensions
{
    public static void ShowToast(this Component sender, string message) =>
        ComponentLocator.GetOrNull<CommonToast>()?.RequestDisplay(new(message) { UniqueId = sender.Node.Id });

    public static void ShowLocalizedToast(this Component sender, string key) => sender.ShowToast(LocalizationText.Get(key));

    public static void ShowLocalizationFormatToast(this Component sender, string key, params ReadOnlySpan<object?> args) =>
        sender.ShowToast(LocalizationText.Format(key, args));

    /// <summary>With a key that a game-data row gives.</summary>
    public static void ShowLocalizedObjectsToast(this Component sender, string key) =>
        sender.ShowToast(LocalizationText.GetFromObjects(key));

    /// <summary>Takes back the sender's toast, when what it complains of has been put right.</summary>
    public static void HideToast(this Component sender) =>
        ComponentLocator.GetOrNull<CommonToast>()?.Dismiss(toast => toast.UniqueId == sender.Node.Id);

    /// <summary>While its last click is still being answered, a button takes no further one.</summary>
    public static bool HasToast(this Component sender) => ComponentLocator.GetOrNull<CommonToast>()?.Holds(sender.Node.Id) == true;

    public static bool IsShowingToast(this Component _) => ComponentLocator.GetOrNull<CommonToast>() is { IsStandby: false };

    public static bool IsShowingItemToast(this Component _) => ComponentLocator.GetOrNull<CommonItemToast>() is { IsStandby: false };
}
