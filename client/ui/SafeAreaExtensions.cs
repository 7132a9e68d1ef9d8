namespace Pellox.Common;

/// <summary>Beside a <see cref="UISafeAreaInsets"/>: lets the panel reach partly into the insets at the top and the bottom.</summary>
public sealed class SafeAreaExtensions : Component
{
    public const float CommonDecreaseRateHeight = .7f;

    public bool isCommonRate = true;
    public float decreaseRateHeight = CommonDecreaseRateHeight;

    public float RateHeight => isCommonRate ? CommonDecreaseRateHeight : decreaseRateHeight;
}
