/*
 * Hands the unit to the preview and writes its avatar's name as the words, or null when it has
 * none.
 */
namespace Korvane.Town.Member;

/// <summary>The show of a lamp being lit.</summary>
public sealed class TownMemberAwakenedEffectLayer : MilestoneLayer<TownMemberAwakenedEffectProperties>
{
    public AwakeningPreview preview = null!;
    public Text wordsText = null!;

    protected override void Show(UnitPlayerSubUnit unit)
    {
        preview.Setup(unit);
        wordsText.Set(unit.Avatar?.Name);
    }
}
