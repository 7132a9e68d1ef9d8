/*
 * Polls one category's players on an unscaled timer and shows them through lamps copied at start,
 * paired with the players by position.
 */
namespace Pellox.Development;

/// <summary>Shows a lamp for each channel of a category, and what the first busy one plays.</summary>
public sealed class SoundChannelsView : Component
{
    const float RefreshSeconds = .1f;

    public SoundType category;
    public Text statusText = null!;
    [Prototype] public Node lamp = null!;

    Node[] lamps = [];

    IReadOnlyList<SoundPlayer> Players => SoundManager.Current.PlayersOf(category);

    protected override void OnStart()
    {
        // Copied once: if the number of players changes later, Zip in Refresh stops at the shorter
        // of the two.
        lamps = [.. Players.Select(_ => lamp.Copy(lamp.Parent))];
        Timers.Every(RefreshSeconds, Refresh, Clock.Unscaled, atOnce: true).AddTo(this);
    }

    void Refresh()
    {
        foreach (var (light, player) in lamps.Zip(Players))
            light.SetState(States.On, player.IsBusy);
        // A busy first player without a Cue gives an empty text. A Position of 1500 reads as 1.5
        // beside Seconds.
        statusText.Value = Players.FirstOrDefault(player => player.IsBusy) is { Cue: { } cue } busy
            ? $"{cue.Name}  {busy.Position / 1000.0:0.0} / {cue.Seconds:0.0}"
            : "";
    }
}
