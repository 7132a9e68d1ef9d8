/*
 * Shows a maintenance dialog and fills in its picture and its notice as they arrive over HTTP.
 * InitializeOnce starts a routine for each, so neither waits for the other, and each replaces its
 * own part only if it has got something usable.
 */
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
        // A given FinishCallback takes the place of CloseView, so the view does not close by
        // itself then.
        dialog.OnClosed.AddListener(Properties.FinishCallback ?? (() => CloseView()));
        var picture = $"{NetworkSupervisor.DlcSrvUrl}maintenance/image/maintenance_image_{Locale.Current.LanguageShort}.png";
        StartRoutine(ShowPicture(new HttpCall("GET", picture).Send()));
        StartRoutine(ShowNotice(new HttpCall("GET", NetworkSupervisor.MaintenanceMessageFileUrl(Properties.WorldId)).Send()));
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    IEnumerator ShowPicture(Job<HttpAnswer> fetching)
    {
        yield return fetching;
        var answer = fetching.Result!;
        // Decoding is handed to a job and the routine waits for it. A failed fetch gives null
        // without decoding, so the one null check below covers it too.
        var decoding = Job.Run(() => answer.IsSuccess ? Sprite.Decode(answer.Body) : null);
        yield return decoding;
        if (decoding.Result is null)
        {
            Log.Warning($"MaintenanceImage Error => {answer.Status}");
            yield break;
        }
        image.Sprite = new Sprite(decoding.Result);
        imageTweener.PlayAnimation();
    }

    IEnumerator ShowNotice(Job<HttpAnswer> fetching)
    {
        yield return fetching;
        // Only a whole number in language_type can match the current language; an entry with text
        // there is passed over. Content that is not a list leaves notice null.
        var notice = (UntypedJson.Read(fetching.Result!.Body) as List<object?>)?.OfType<OrderedDictionary<string, object?>>()
            .FirstOrDefault(entry => entry.GetValueOrDefault("language_type") is long language && language == (int)Locale.Current.Language);
        // Only a missing entry is logged. One with an empty message leaves the words already shown
        // in place.
        if (notice is null)
            Log.Error("message.jsonが見つからないか、不正なフォーマットです。");
        else if (notice.GetValueOrDefault("message") is string { Length: > 0 } words)
            message.Value = words;
    }
}
