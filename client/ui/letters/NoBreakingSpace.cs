namespace Pellox.Common;

/// <summary>Keeps a Japanese text from breaking at its blanks, which stand there inside names.</summary>
public sealed class NoBreakingSpace : Component
{
    public Text text = null!;

    public void ForceUpdate()
    {
        if (Locale.Current.Language == LanguageType.japanese && text.Value.Contains(' '))
            text.Value = text.Value.ToNoBreakingSpace();
    }

    protected override void OnLateUpdate() => ForceUpdate();
}
