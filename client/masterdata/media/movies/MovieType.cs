/*
 * Separates character movies from others; 2 is not a defined value.
 */
namespace MasterData;

public enum MovieType
{
    character = 1,
    other = 3,
}
