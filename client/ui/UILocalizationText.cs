namespace Pellox.Common;

/// <summary>
/// Fills a <see cref="Text"/> from the text table. Its key is the one that its layout gives (<c>Text @shop.count</c>); a text whose key
/// waits for arguments stays empty until it gets them.
/// </summary>
public static class UILocalizationText
{
    extension(Text text)
    {
        public string LocalizationKey => text.Phrase.Key ?? "";

        /// <summary>Shows its key's text filled with the value, or the value itself if it has no key.</summary>
        public void Set(object? value) => text.Value = text.GetFormatText([value]);

        /// <summary>Like <c>Set</c>, but hides its object when there is nothing to show.</summary>
        public void SetOrHide(object? value)
        {
            text.Node.SetActive(value is not (null or ""));
            if (text.Node.ActiveSelf)
                text.Set(value);
        }

        public void Format(params ReadOnlySpan<object?> args) => text.Value = text.GetFormatText(args);

        /// <summary>As <c>Format</c>, for a text that keeps changing: it allocates nothing (see <see cref="Text.SetLive"/>).</summary>
        public void FormatLive(params ReadOnlySpan<LiveValue> args) =>
            text.SetLive(LiveFormat.Write(text.LocalizationKey is "" ? "{0}" : LocalizationText.Get(text.LocalizationKey), args));

        public void SetFormat(string? format, params ReadOnlySpan<object?> args) => text.Value = TryFormat(format, args);

        /// <summary>Shows that key's text, and makes it the format of later values.</summary>
        public void SetLocalizationKey(string key) => text.Phrase = new Phrase(key);

        public void SetDirectText(string? value) => text.Value = value ?? "";

        public string GetFormatText(params ReadOnlySpan<object?> args) =>
            text.LocalizationKey is "" ? TryFormat(null, args) : LocalizationText.Format(text.LocalizationKey, args);
    }

    /// <summary>Without a format it is the first argument's own text.</summary>
    public static string TryFormat(string? format, params ReadOnlySpan<object?> args) =>
        LocalizationText.TryFormat(string.IsNullOrEmpty(format) ? "{0}" : format, args);
}
