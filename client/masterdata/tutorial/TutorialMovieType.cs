/*
 * Keys the TutorialMovieData rows, which ToPathInfo searches by type.
 */
namespace MasterData;

public enum TutorialMovieType
{
    Tutorial = 1,
}
