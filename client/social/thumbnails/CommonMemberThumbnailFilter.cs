/*
 * Shows a filter value as a performer's thumbnail and toggles it when that thumbnail's click
 * message arrives. Whether it is on is kept only in the active state of selectObject, which
 * SetStateOn writes and IsOn reads.
 */
namespace Pellox.Common;

/// <summary>A value of a filter that shows a performer's face.</summary>
public sealed class CommonMemberThumbnailFilter : CommonCheckBoxFilter
{
    const CharacterThumbnailCellModel.ThumbnailType Character = CharacterThumbnailCellModel.ThumbnailType.Character;

    public CharacterThumbnail thumbnail = null!;
    public Node selectObject = null!;

    public override void Initialize((int Index, string Label) model)
    {
        thumbnail.Setup(model.Index, model.Label, type: Character);
        base.Initialize(model);
    }

    public override void SetStateOn(bool isOn) => selectObject.SetActive(isOn);

    public override bool IsOn() => selectObject.ActiveSelf;

    protected override void OnCreated() => TownBroker.Current.Subscribe<CharacterThumbnailCellMessage>(message =>
    {
        // Clicks of other thumbnails come over the same broker, so both the index and the type
        // must match before this one toggles.
        if (message == new CharacterThumbnailCellMessage(filterIndex, Character))
            SetStateOn(!IsOn());
    }).AddTo(this);
}
