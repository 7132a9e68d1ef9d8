namespace Pellox.Common;

/// <summary>Shows the notice and the picture from the content server, and its own words until they come.</summary>
public sealed class CommonMaintenanceDialogLayer : ViewLayer<MaintenanceProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Image image = null!;
    public Tween imageTweener = null!;
    public Text message = null!;

    protected override void InitializeOnce()
    {
        ComponentLocator.GetOrNull<CommonOverlayObjects>()?.ManualRising();
        dialog.IsDisableBgButton = true;
        dialog.OnClosed.AddListener(Properties.FinishCallback ?? (() => CloseView()));
        var picture = $"{NetworkSupervisor.DlcSrvUrl}maintenance/image/maintenance_image_{Locale.Current.LanguageShort}.png";
        StartRoutine(Fetch(picture, ShowPicture));
        StartRoutine(Fetch(NetworkSupervisor.MaintenanceMessageFileUrl(Properties.WorldId), ShowNotice));
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    static IEnumerator Fetch(string url, Action<HttpAnswer> show)
    {
        var answer = new HttpCall("GET", url).Send();
        yield return answer;
        show(answer.Result!);
    }

    void ShowPicture(HttpAnswer answer)
    {
        if (!answer.IsSuccess)
        {
            Log.Warning($"MaintenanceImage Error => {answer.Status}");
            return;
        }
        image.Sprite = Sprite.FromEncoded(answer.Body);
        imageTweener.PlayAnimation();
    }

    void ShowNotice(HttpAnswer answer)
    {
        var notice = (UntypedJson.Read(answer.Body) as List<object?>)?.OfType<OrderedDictionary<string, object?>>()
            .FirstOrDefault(entry => entry.GetValueOrDefault("language_type") is long language && language == (int)Locale.Current.Language);
        if (notice is null)
            Log.Error("message.jsonが見つからないか、不正なフォーマットです。");
        else if (notice.GetValueOrDefault("message") is string { Length: > 0 } words)
            message.Value = words;
    }
}
