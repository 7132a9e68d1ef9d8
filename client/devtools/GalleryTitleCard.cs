/*
 * Plays the battle's music title card when the gallery page starts, and again on request in either
 * form.
 */
using Korvane.Town.Battle;

namespace Pellox.Development;

public sealed class GalleryTitleCard : Component
{
    const int Neri = 101;

    public MusicTitleEffect card = null!;

    public void PlayUsual() => card.Play(musicId: 1, [Neri]);

    public void PlayTrack(string trackName) => card.PlayWithSelectTrackName(musicId: 2, [trackName]);

    protected override void OnStart() => PlayUsual();
}
