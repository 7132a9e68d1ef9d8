using System.Text;

namespace Pellox.Common;

/// <summary>Fetches and shows the legal texts.</summary>
public static class TermsUtility
{
    /// <param name="onShown">Not called if the text could not be had.</param>
    public static void OpenAgreement(Component tapBlockerComponent, int agreementId, Action? onShown = null) =>
        Open(tapBlockerComponent, $"Agreement_v{agreementId}", "TitleTermsConfirmDialogLayer-Title", onShown);

    /// <inheritdoc cref="OpenAgreement"/>
    public static void OpenPrivacyPolicy(Component tapBlockerComponent, int privacyPolicyId, Action? onShown = null) =>
        Open(tapBlockerComponent, $"PrivacyPolicy_v{privacyPolicyId}", "TitleTermsConfirmDialogLayer-01", onShown);

    /// <summary>
    /// If the text cannot be had, a toast says so and nobody is called; nor is anybody if the player has gone elsewhere meanwhile.
    /// </summary>
    public static void RequestText(Component component, string path, Action<string> onComplete) =>
        RoutineRunner.Run(ReadText(component, path, onComplete), component);

    /// <summary>A notice is one file for all regions: Japanese, a line of three dashes, English.</summary>
    public static string InPlayersLanguage(string notice) =>
        notice.Split("\n---\n")[Locale.Current.LanguageShort == "ja" ? 0 : ^1];

    public static void PushTermsDialog(
        string dialogTitleLocalization, string body, bool isFrontTopCanvas = false, bool isHideWalletBar = false) =>
        ViewDirector.Current.Push("CommonTerms", new TermsProperties
        {
            DialogTitleLocalization = dialogTitleLocalization,
            Body = body,
            IsFrontTop = isFrontTopCanvas,
            IsHideWalletBar = isHideWalletBar,
        });

    static void Open(Component component, string document, string titleKey, Action? onShown) =>
        RequestText(component, $"{document}_{Locale.Current.LanguageShort}.txt", body =>
        {
            PushTermsDialog(titleKey, body);
            onShown?.Invoke();
        });

    static IEnumerator ReadText(Component component, string path, Action<string> onComplete)
    {
        var screen = ViewDirector.Current.TopView;
        var reading = ScrambledAsset.ReadBytesAsync(path);
        using (component.AwaitContent())
            yield return Wait.While(() => reading is { IsDone: false, IsError: false } && ViewDirector.Current.TopView == screen);
        // Whoever has pressed again has the text by now.
        if (ViewDirector.Current is not { IsIdle: true } director || director.TopView != screen)
            yield break;
        if (reading.Result is { } bytes)
            onComplete(Encoding.UTF8.GetString(bytes));
        else
            component.ShowLocalizedToast("terms.missing");
    }
}
