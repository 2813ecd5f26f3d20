#!/usr/bin/env bash
# Runs the tests of one project, or one play, for ./test: on a display of its own, with one message at the end.
. "$(dirname "$0")/setup.sh"
name=$(basename "$1" .csproj)
log=$results/$name.log

# What was counted, and what there is to say of it.
finish() {
	echo "$1 $2" >>"$results/counts"
	case "$1 $2" in
		"0 0") ;;
		*" 0") echo "$name: $1 passed" ;;
		*) printf '%s\n' "$name: $1 passed, $2 failed" "$3" ;;
	esac
	exit 0
}

# A play goes through the real game by script; it counts as one test. The scripts of a folder are played with the same saves.
if [[ $1 == tests/Play/* ]]; then
	[[ $1 == *"$word"* ]] || finish 0 0
	start_display
	scripts=("$1")
	[ -d "$1" ] && scripts=("$1"/*)
	for script in "${scripts[@]}"; do
		# What the game logs only matters where a play stops.
		play_script "$script" --data "$results/$name" --lang en --drive "$script" >"$log" 2>&1 || finish 0 1 "$(tail -n 30 "$log")"
	done
	finish 1 0
fi

start_display
status=0
# The game's log lines would hide what failed.
failures=$(timeout 900 "$(dirname "$1")/bin/Release/net10.0/$name" -noLogo -noColor -reporter quiet ${word:+-method "*$word*"} \
	-xml "$results/$name.xml" 2>"$log") || status=$?
[ -s "$results/$name.xml" ] || finish 0 1 "$(tail -n 50 "$log")
It ended without a result (status $status)"
count() {
	grep -o "<assembly [^>]*" "$results/$name.xml" | grep -o " $1=\"[0-9]*\"" | tr -dc '0-9\n' | head -n 1
}
finish "$(count passed)" $(($(count failed) + $(count errors))) "$failures"
