namespace Pellox.Development;

static class Addresses
{
    /// <summary>The browser is given only pages of the web. What a stand-in keeps on this machine goes to the clipboard.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !uri.IsFile)
        {
            Browser.OpenUrl(address);
            return;
        }
        Device.Current.Clipboard = uri.LocalPath;
        ComponentLocator.GetOrNull<UIToast>()?.Publish(LocalizationText.Get("outside.copied"), uri.LocalPath);
    }
}
