namespace Pellox.Town.Home;

/// <summary>The tips that go with a story of the home screen.</summary>
public sealed class HomeAdvTipsProperties : TipsPropertiesBase
{
    public override string Title => LocalizationText.Get("HomeAdvTips-HeaderTitle");
}
