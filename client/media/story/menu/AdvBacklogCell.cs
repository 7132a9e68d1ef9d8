/*
 * Shows one backlog entry and replays its voice on request. The backlog manager calls Set with the
 * entry at the cell's index, and parts without content are hidden.
 */
namespace Pellox.Scenario;

public sealed class AdvBacklogCell : VariableScrollSizeCell
{
    public UITextureLoader face = null!;
    public Text characterName = null!;
    public Text text = null!;
    public Node choiceMark = null!;
    public CommonPushButton voiceButton = null!;

    /// <summary>
    /// Replaced by Set, while the button's one listener stays, so refilling a cell adds no further
    /// listeners.
    /// </summary>
    Action? playVoice;

    public void Set(BacklogEntry entry, IStorySound sound)
    {
        (characterName.Value, text.Value) = (entry.Name, entry.Text);
        characterName.Node.SetActive(entry.Name != "");
        choiceMark.SetActive(entry.IsChoice);
        Node.SetState(States.On, entry.IsChoice);
        face.Node.SetActive(entry.Icon != "");
        face.LoadAssetBundle(entry.Icon);
        voiceButton.Node.SetActive(entry.Voice is not null);
        // Voice may be null here, but then the button that invokes this is inactive.
        playVoice = () => sound.Play(StorySoundGroup.Voice, entry.Voice!);
    }

    protected override void OnCreated() => voiceButton.OnClickUp.AddListener(() => playVoice?.Invoke());
}
