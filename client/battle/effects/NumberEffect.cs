namespace Korvane.Town.Battle;

/// <summary>The number of a blow or a cure. It holds the state "critical" for a Big Hit.</summary>
public sealed class NumberEffect : Component
{
    public const int MissValue = -1;

    public Text numberText = null!;
    public float criticalSize = 1.3f;

    /// <summary>A wider number moves toward the middle of the screen, so that it is not cut off at the edge.</summary>
    public float maxTextWidth = 270;

    /// <summary>How far it stands toward the middle anyway.</summary>
    public float inset;

    public string numberSeparatorKey = "format_separator";
    public string missKey = "eff_battle_action_0001";

    public void Play(long value, bool isLeft, bool isCritical)
    {
        numberText.SetLive(LiveFormat.Write(LocalizationText.Get(value == MissValue ? missKey : numberSeparatorKey), value));
        Node.SetState("critical", isCritical);
        var scale = isCritical ? criticalSize : 1;
        var overflow = Math.Max(0, numberText.PreferredWidth * scale - maxTextWidth) / 2;
        (Node.Rect.Scale, Node.Rect.Offset) = (new(scale), new((inset + overflow) * (isLeft ? 1 : -1), 0));
    }
}
