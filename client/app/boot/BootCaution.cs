using Pellox.SceneLoaders;

namespace Pellox.Common;

/// <summary>Shows or hides the dark backdrop of the boot scene, for the dialogs that end a start.</summary>
public readonly record struct BootDarkBgActive(bool IsActive);

/// <summary>The house rules, which stay up while the start-up works and for a moment after.</summary>
public sealed class BootCaution : Component
{
    const float CautionTimeSeconds = 3;

    public ClickArea screenButton = null!;
    public Image cautionImage = null!;
    public Tween entry = null!;
    public Node darkBgImage = null!;

    bool isSkipped;

    public void Initialize() => StartRoutine(ShowRules());

    /// <summary>Ends when the rules have been up long enough, or at the next click.</summary>
    public IEnumerator StandbyCaution()
    {
        TitleLoader.StartCharacterId =
            MasterDataManager.Current.Character.Shuffle().FirstOrDefault(character => character.IsValid)?.Id ?? 0;
        isSkipped = false;
        var end = Time.Scaled + entry.Seconds + CautionTimeSeconds;
        yield return Wait.Until(() => isSkipped || Time.Scaled >= end);
    }

    protected override void OnCreated()
    {
        screenButton.OnClick.AddListener(() => isSkipped = true);
        Broker.Default.Subscribe<BootDarkBgActive>(message => darkBgImage.SetActive(message.IsActive)).AddTo(this);
    }

    IEnumerator ShowRules()
    {
        var language = Locale.IsSetup ? Locale.Current.LanguageShort : "both";
        var loading = BuiltIn.LoadAsync<Sprite>($"Built-in/Art/caution_{language}");
        yield return loading;
        cautionImage.Sprite = loading.Result;
        cautionImage.Node.SetActive(true);
        entry.PlayAnimation();
    }
}
