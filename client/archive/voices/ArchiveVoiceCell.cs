using Korvane.Common.Shop;

namespace Korvane.Town.Archive;

public readonly record struct ArchiveVoiceCellClickMessage(VoiceData Voice);

/// <summary>A line to hear, or with its price while it is not owned. It holds the state "special" for the rarer ones.</summary>
public sealed class ArchiveVoiceCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public Node goPlayIcon = null!;
    public Text titleText = null!;
    public Price price = null!;

    VoiceData voice = null!;

    public void UpdateCell(VoiceData voice, bool isSelected)
    {
        this.voice = voice;
        titleText.Value = voice.GetName();
        button.SetStateOn(isSelected, isIgnoreEvent: true);
        Node.SetState("special", voice.IsSpecial());
        goPlayIcon.SetActive(voice.IsPossession);
        price.Node.SetActive(!voice.IsPossession);
        price.SetupCost([voice]);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (voice.IsPossession)
            voice.PlayAlone();
        TownBroker.Current.Publish(new ArchiveVoiceCellClickMessage(voice));
    });
}
