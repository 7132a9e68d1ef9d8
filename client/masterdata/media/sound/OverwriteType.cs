/*
 * Tells whether a target's lines join or replace the common ones.
 */
namespace MasterData;

public enum OverwriteType
{
    add = 1,
    overwrite = 2,
}
