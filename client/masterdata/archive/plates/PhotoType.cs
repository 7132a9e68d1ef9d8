/*
 * Kinds of photo; PhotoUtility sets Special apart.
 */
namespace MasterData;

public enum PhotoType
{
    Unit = 1,
    Special = 2,
}
